/*
 * Standalone layout without RAlt or a mac string; Fn supplies keys the rows lack, such as Ins on
 * I, PrSc on P and Home on End.
 */
import type { KeyboardModel } from '../model'

/**
 * The '_' after LCtl puts LWin in column 2, so c1r5 is empty here, and the one after RCtl keeps
 * Down in column 13 under Up.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End
    LCtl _ LWin LAlt _ _ Space _ _ Fn RCtl _ Left Down Right
  `,
  fn: `
    Esc:13,1,3,1 F10:@E2 Grave:13,6 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 0:8,0,3 Minus:@EA Equal:@E9 Back:10,12
    Del:10,27 Tab:10,16,1 I:Ins P:PrSc Bksl:13,1 PgUp:13,5,1 Caps:10,17 L:@223 Enter:13,5,1 PgDn:10,9 LSh:10,26
    Slash:@192 RSh:@194 Up:13,2,1 End:Home LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
