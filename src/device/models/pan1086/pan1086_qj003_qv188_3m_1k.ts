/*
 * Describes a sixteen-column keyboard in full. Without a mac text, expandKeyboard leaves the macOS
 * layer undefined. Del is at c13r0, so its Fn action 10,9 goes to slot 13 × 6 = 78.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl End @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@194 F4:@223 F5:@192 F6:@221 F7:@B6 F8:@CD F9:@B5 Del:10,9 Back:10,8 Q:14,0 W:14,0,1
    E:14,0,2 R:14,0,5 A:10,5,1 S:10,5 PgUp:13,1 Up:13,2,1 PgDn:13,5,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
