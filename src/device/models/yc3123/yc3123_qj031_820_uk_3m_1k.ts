/*
 * Gives the full layout that the US variant also builds on. It has no F row, so fn puts F1 to F12
 * on 1 to Equal.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @EA PgDn
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del 14,0 _ _ @E9 PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl End 14,0,1 _ _ 10,14
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp 14,0,2
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn 14,0,5
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right 14,0,6 _ _ _ 10,25
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,9 Del:Ins Tab:10,5,3
    End:Home Hash:13,5,1 Enter:13,1 PgUp:PrSc RSh:13,8 Up:13,2,1 PgDn:Pause LCtl:10,24 LWin:10,3 Space:10,2 RAlt:10,8
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'LWin:LAlt',
} satisfies KeyboardModel
