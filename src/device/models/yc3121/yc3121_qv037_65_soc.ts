/*
 * Describes a keyboard without a function row: Fn turns 1 to Equal into F1 to F12, and Esc into
 * Grave.
 */
import type { KeyboardModel } from '../model'

/**
 * Row 0 still has to be written out. Its fourteen underscores put 13,2,1 at column 14, the same
 * column as 10,14 and 13,2,2 in the next two rows, and dropping the row would renumber those
 * below.
 */
export default {
  family: 'CommonKbYc500',
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ 13,2,1
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back 10,14
    Tab Q W E R T Y U I O P LBr RBr Bksl 13,2,2
    Caps A S D F G H J K L Semi Quote _ Enter Del
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgUp
    LCtl _ LWin LAlt @EA @E9 Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,8 W:10,10 E:@183 R:@EA
    T:@E9 Y:@E2 U:@B6 I:@CD O:@B5 P:@18A LBr:@223 RBr:@192 Bksl:13,1 A:14,0 S:14,0,1 D:14,0,2 F:14,0,5 G:14,0,6
    Enter:13,5,1 Del:End Z:13,8,1 X:13,8,2 C:@192 Dot:13,3,1 Slash:13,3,2 Up:13,2,1 PgUp:PrSc LCtl:13,8 LWin:10,3
    LAlt:13,8,3 RCtl:10,12 Left:13,5,0,2 Down:13,2,2 Right:13,5,0,1
  `,
  mac: '',
} satisfies KeyboardModel
