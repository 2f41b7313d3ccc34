/*
 * Standalone table that a second model file re-exports as it stands, so an edit here changes both.
 * Fn doubles the side keys: Home gives End, Del gives Ins and PgUp gives PgDn.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @EA 13,2,2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @E9 13,2,1
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E2 10,12
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    F1:F14 F2:F15 F3:LWin+Tab F4:@221 F5:18,227,224,22 F6:18,227,225,22 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    6:10,5 7:10,5,1 9:10,25 0:10,12 Minus:13,1,4 Equal:13,1,5 Back:Del Home:End Bksl:13,5,1 Del:Ins PgUp:PgDn
    Slash:13,8,3 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up+_ F4:LWin+D F5:LWin+Space F6:18,227,225,33 LWin:_',
} satisfies KeyboardModel
