/*
 * Describes a nineteen-column keyboard in full, and another model builds on it. Hash fills c12r3,
 * which many of the other layouts leave empty.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Home Pause ScLk PrSc Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back PgUp NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl PgDn N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote Hash Enter End N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right N0 _ NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@18A F3:@223 F4:@221 F5:@227 F6:@183 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Home:13,5,1
    Back:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 A:10,5 S:10,5,1 L:Ins Up:13,2,1 LWin:10,3 Space:10,9
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@2A0 F5:18,0,227,44 F6:RWin+LSh+4',
} satisfies KeyboardModel
