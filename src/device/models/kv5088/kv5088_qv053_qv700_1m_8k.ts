import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del
    Tab Q W E R T Y U I O P LBr RBr _ PgUp
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:Grave 1:@70 2:@6F 3:LWin+Tab 4:LWin+E 5:@18A 6:@223 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Del:13,1
    Tab:10,24 T:10,2 PgUp:10,9 A:10,5,3 PgDn:13,5,1 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '3:LCtl+Up 4:@29F 5:13,2,2 6:13,2,1 LWin:LAlt',
} satisfies KeyboardModel
