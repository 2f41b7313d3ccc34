/*
 * Defines a full layout with a number pad. fn fills the F row, and mac replaces F3 to F6, so F6
 * gives RWin+LSh+4 there instead of S+LWin+LSh.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Ins PrSc Home PgUp _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back PgDn NumLk NDiv NMul _ _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl NSub N7 N8 N9 _ _ @E2
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6 NAdd
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NEnt
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@194 F5:@221 F6:S+LWin+LSh F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Del:13,5,1 Ins:13,1 PrSc:ScLk Home:13,8 Q:14,0,5 W:14,0 E:14,0,1 R:14,0,2 Enter:10,8 LSh:13,9 Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:@2A0 F5:LWin+Space F6:RWin+LSh+4 LWin:_',
} satisfies KeyboardModel
