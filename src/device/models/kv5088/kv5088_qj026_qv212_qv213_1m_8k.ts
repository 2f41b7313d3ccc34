import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @EA
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:Grave 1:@70 2:@6F 3:@192 4:@223 5:@183 6:@B6 7:@B5 8:@CD 9:@B7 0:@E2 Minus:@EA Equal:@E9 Back:10,12 Tab:10,4
    Bksl:13,1 Caps:10,2 A:10,5 S:10,5,1 Enter:13,5,1 PgUp:13,8 RSh:10,13 Up:13,2,1 PgDn:13,8,3 LWin:10,3 Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
  mac: '3:LCtl+Up 4:18,0,227,44 5:LCtl+Up 6:LWin+Space 7:@B6 9:@B5 LWin:_',
} satisfies KeyboardModel
