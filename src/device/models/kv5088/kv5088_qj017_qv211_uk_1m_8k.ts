import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  own: {
    DAZZLE: 7,
    NORMAL: 8,
    COMMONCOLOR: { 0: 0xff0000, 1: 0x00ff00, 2: 0x0000ff, 3: 0xff5500, 4: 0x7700ff, 5: 0xffff00, 6: 0xffffff },
  },
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @EA
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @E9
    Tab Q W E R T Y U I O P LBr RBr _ Del @E2
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Home:Ins A:10,5,1 S:10,5 H:@70
    J:@6F K:LWin+Tab L:@194 Semi:@18A Quote:@223 PgUp:13,1 X:10,12 V:@CD B:@B6 N:@B5 M:@E2 Comma:@EA Dot:@E9 Up:13,2,1
    PgDn:13,5,1 LCtl:10,13 LWin:10,3 Space:10,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'Home:_ K:LCtl+Up L:@2A0 Semi:13,2,2 Quote:13,2,1 LWin:_',
} satisfies KeyboardModel
