/*
 * Describes a whole keyboard with a number pad in columns 15 to 18, used as a base by a variant.
 */
import type { KeyboardModel } from '../model'

/**
 * The rows have no PrSc, ScLk, Pause, Home or End, so Fn gives them on 0, Minus, Equal, LBr and
 * RBr. Some places hold codes, such as 19,3,3 at c18r0.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ Del @E9 @EA @E2 19,3,3
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6 NEnt
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3 19,3,1
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot _ 19,3,2
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 0:PrSc
    Minus:ScLk Equal:Pause Back:10,8 Ins:13,1 Q:14,0,5 W:14,0 E:14,0,1 R:14,0,2 LBr:Home RBr:End PgUp:13,5,1 PgDn:10,9
    Z:13,8 X:13,8,3 C:13,8,1 V:13,8,2 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
