/*
 * Defines a full layout whose number row gives F1 to F12 on Fn, while mac puts its own entries on
 * the same twelve keys.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ @EA 13,2,2
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E9 13,2,1
    Caps A S D F G H J K L Semi Quote _ Enter PgUp @E2 10,12
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:Del W:10,5 E:10,5,1 P:10,12
    LBr:13,1,4 RBr:13,1,5 Bksl:13,5,1 PgUp:Home M:@E2 Up:13,2,1 PgDn:End LWin:10,3 RCtl:Menu Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: '1:F14 2:F15 3:LCtl+Up+_ 4:LWin+D 5:LWin+Space 6:LCtl+LSh+4 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 RCtl:_',
} satisfies KeyboardModel
