/*
 * Describes a keyboard with an outer column of codes where others have a number pad.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back PrSc @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Home 13,1,1
    Caps A S D F G H J K L Semi Quote _ Enter PgUp @E2
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn @E9
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right 13,1,2
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Del:Ins Minus:13,3,1 Equal:13,3,2 Back:10,9 PrSc:13,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 LBr:13,8,2,1 RBr:13,8,2,2
    Bksl:19,2 Home:End Enter:19,1,3 PgUp:13,8,0,1 RSh:13,5,1 Up:19,1,1 PgDn:13,8,0,2 LWin:10,3 Left:13,8,1,2 Down:19,1
    Right:13,8,1,1
  `,
  mac: 'F3:LCtl+Up F4:@2A0 LWin:_',
} satisfies KeyboardModel
