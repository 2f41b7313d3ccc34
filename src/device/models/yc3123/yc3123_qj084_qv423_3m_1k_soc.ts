/*
 * Describes a keyboard whose mac list sets all of F1 to F12 again instead of relying on fn.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Pause _ _ _ 13,2,2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home _ _ _ 13,2,1
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp _ _ _ @EA
    Caps A S D F G H J K L Semi Quote _ Enter PgDn _ _ _ @E9
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End
    LCtl LWin LAlt _ _ _ Space _ RAlt Fn RCtl Left Down Right Del
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@221 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@E9 F11:@EA F12:10,7 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:10,8 Home:13,1 PgUp:13,5,1 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2
    Right:13,3,2 Del:10,9
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:LWin+D F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@E9 F12:@EA LWin:_',
} satisfies KeyboardModel
