/*
 * Describes a twenty-column keyboard in full, its last key being 19,1,1 at slot 19 × 6 + 4 = 118.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ Del _ _ _ @E2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home NumLk NDiv NMul NSub @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 NAdd @EA
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6 _ 19,1
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3 NEnt 19,1,1
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:13,1
    @E2:19,3 Back:10,8 Home:13,5,1 Q:14,0,5 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,6 PgUp:10,9 Z:13,8,1 X:13,8,2 Up:13,2,1
    LCtl:13,8 LWin:10,3 LAlt:13,8,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
