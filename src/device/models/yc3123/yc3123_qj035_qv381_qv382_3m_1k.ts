/*
 * Describes a layout with a number block at both ends, so names such as N7 and NumLk stand twice
 * in rows.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc Fn _ _ _ _ F5 F6 F7 F8 F9 F10 F11 F12 Del @192 @E2 _ @E9
    NumLk NDiv NMul NSub 4 5 6 7 8 9 0 Minus Equal Back PgUp NumLk NDiv NMul @EA
    N7 N8 N9 NAdd R T Y U I O P LBr RBr Bksl PgDn N7 N8 N9
    N4 N5 N6 _ F G H J K L Semi Quote Hash Enter N4 N5 N6 NSub
    N1 N2 N3 NEnt C V B N M Comma Dot Slash RSh Up N1 N2 N3 NAdd
    N0 _ NDot _ _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:13,1 @E2:19,3 NDiv:13,1 NMul:13,5,1
    NSub:13,2,2 Back:10,8 PgUp:13,5,1 NAdd:13,2,1 PgDn:13,5 N4:14,0,5 N5:14,0,6 Enter:10,9 N1:14,0 N2:14,0,1 N3:14,0,2
    NEnt:19,1,1 Up:13,2,1 N0:10,24 RAlt:13,6,128 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'c5r0:@2A0 F5:F5 F6:F6',
} satisfies KeyboardModel
