/*
 * Standalone ISO layout with Hash and IsoBksl but no Bksl; PrSc, ScLk, Pause and Ins are reached
 * through Fn.
 */
import type { KeyboardModel } from '../model'

/**
 * The '_' after LCtl puts LWin in column 2, and two after LAlt still leave Space in column 6. The
 * '_' after RBr stands where other tables have Bksl.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @EA
    Tab Q W E R T Y U I O P LBr RBr _ PgUp @E2
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up End
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@223 F5:@194 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:ScLk
    Back:10,12 Home:Ins W:10,10 PgUp:PrSc Hash:13,1 Enter:13,5,1 PgDn:Pause Z:10,5 X:10,5,1 Up:13,2,1 LWin:10,3
    RCtl:LWin+LSh+F23 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
