/*
 * Defines a board with three coded keys in its last column, c15, and a navigation column beside
 * the main block.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right
  `,
  fn: `
    F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A 1:14,0 2:14,0,1
    3:14,0,2 4:14,0,5 Minus:13,3,1 Equal:13,3,2 Back:10,12 O:ScLk Bksl:13,1 A:10,5 S:10,5,1 Up:13,2,1 LWin:10,3
    RAlt:10,8 Left:13,5 Down:13,2,2 Right:13,5,1
  `,
} satisfies KeyboardModel
