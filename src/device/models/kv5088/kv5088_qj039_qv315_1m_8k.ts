/*
 * Defines a full layout with separate Fn and mac entries. A plus sign joins keys pressed together,
 * as in LWin+Tab, and mac replaces RCtl's LWin+LSh+F23 with 10,24.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc _ Home @E2 @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins PgUp _ @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del PgDn
    Caps A S D F G H J K L Semi Quote _ Enter End
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@223 F5:@194 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:ScLk
    Back:10,12 Ins:13,1 W:10,10 P:Pause Del:13,5,1 Z:10,5 X:10,5,1 Up:13,2,1 LWin:10,3 RCtl:LWin+LSh+F23 Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:F11 F5:18,227,225,6 F6:LWin+Space PrSc:_ LWin:_ RCtl:10,24',
} satisfies KeyboardModel
