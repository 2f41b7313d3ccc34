/*
 * Describes a nineteen-column keyboard in full, with Fn and RCtl in columns 10 and 11 and no RAlt.
 * It has no mac text, so no macOS layer is made.
 */
import type { KeyboardModel } from '../model'

/**
 * Z, at c2r4, is slot 2 × 6 + 4 = 16 and gets 8,0,4.
 */
export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Home Pause ScLk PrSc Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back PgUp NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl PgDn N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote Hash Enter End N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ _ Fn RCtl Left Down Right N0 _ NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@18A F10:@223 F11:@194 F12:@192 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Back:13,5,1 Bksl:13,1 A:10,5 S:10,5,1 L:Ins Enter:10,9 Z:8,0,4 X:8,0,4,1 C:8,0,4,2
    Up:13,2,1 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
