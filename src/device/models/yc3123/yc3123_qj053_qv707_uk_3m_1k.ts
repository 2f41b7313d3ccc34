/*
 * Defines a keyboard with IsoBksl beside LSh and Hash beside Enter.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ 13,1 _ _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home _ _ _ @E9
    Tab Q W E R T Y U I O P LBr RBr _ Del _ _ _ @E2
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt 10,5,3 _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:13,6
    2:13,6,1 3:13,6,2 Home:19,2 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Del:10,9 L:10,25 PgUp:13,5,1 Up:13,2,1 PgDn:13,1
    LWin:10,3 Space:13,6,128 RCtl:13,6,64 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
