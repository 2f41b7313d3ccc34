/*
 * Describes a seventeen-column keyboard in full, whose first column holds extra actions, so Esc
 * starts at column 1.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    19,1 Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Home LWin+D
    19,1,1 Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back End LWin+L
    10,24 Tab Q W E R T Y U I O P LBr RBr Bksl PgUp @B6
    10,25 Caps A S D F G H J K L Semi Quote _ Enter PgDn @CD
    10,26 LSh _ Z X C V B N M Comma Dot Slash RSh Up _ @B5
    10,27 LCtl LWin LAlt @EA @CD @E9 Space 19,1 19,1,1 RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+D F4:LWin+Tab F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Del:13,1 Home:13,5,1 Back:10,8 End:10,9 Tab:14,0,5 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 PgUp:13,8,1 PgDn:13,8,2
    Up:13,2,1 LCtl:13,8 LWin:10,3 LAlt:13,8,3 @CD:10,4 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 LWin:_',
} satisfies KeyboardModel
