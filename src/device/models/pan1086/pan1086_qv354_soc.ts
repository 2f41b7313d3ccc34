/*
 * Describes an eighteen-column keyboard in full, and another model builds on it. It has no mac
 * text, so no macOS layer is made here.
 */
import type { KeyboardModel } from '../model'

/**
 * The last key of the top row sends 10,9 directly, at slot 17 × 6 = 102.
 */
export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PgUp PgDn _ 10,9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NEnt
    LCtl LWin LAlt _ _ @E9 Space @EA _ RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@18A F3:@223 F4:@221 F5:@227 F6:@183 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Q:14,0
    W:14,0,1 E:14,0,2 R:14,0,5 U:PrSc I:ScLk O:Pause Bksl:13,1 J:Ins K:Home L:End Enter:13,5,1 Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
