/*
 * Full key table for a board without a numpad, whose rows, Fn pairs and mac pairs stand on their
 * own and also serve as the like base of a variant.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ _ _ _ _ @EA 19,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins _ _ _ _ @E9 19,1,1
    Tab Q W E R T Y U I O P LBr RBr Bksl Del _ _ _ _ @E2 19,1,3
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,128 F1:@70 F2:@6F F3:18,0,226,43 F4:LWin+D F5:@224 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:13,1 Tab:10,8 W:10,10 P:19,2 Bksl:13,5,1 Del:10,12 @E2:10,14 Semi:13,8,1,1
    Quote:13,8,1,2 Enter:13,8 C:0,0,1 Up:13,2,1 LWin:10,3 RCtl:10,26 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 F5:LCtl+Down F6:LWin+Space LWin:_',
} satisfies KeyboardModel
