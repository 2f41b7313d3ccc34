/*
 * Gives the full layout that further yc3123 variants refine through fn and mac.
 */
import type { KeyboardModel } from '../model'

/**
 * The type check passes without a mac field, so a model may leave it out. 5 has no fn code, which
 * a variant can add; L and End both give Ins.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ 19,1,4 @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp 19,3
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn 19,1,1
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up End 19,1
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B7 F6:@B6 F7:@CD F8:@B5 F9:@18A F10:@223 F11:@194 F12:@192 1:10,10
    Back:10,8 Del:Home Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 PgUp:PrSc A:10,5 S:10,5,1 L:Ins Enter:13,5,1
    PgDn:Pause LSh:10,9 RSh:10,9 Up:13,2,1 End:Ins LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
