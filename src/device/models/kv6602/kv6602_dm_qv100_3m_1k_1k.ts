/*
 * Gives a full layout with a number pad, its fn layer and the Mac changes to that layer.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 @CD Home PrSc ScLk Pause _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del NumLk NDiv NMul NSub @CD
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 NAdd @E9
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6 NEnt
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right _ N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Back:10,8
    LBr:13,8 RBr:13,8,3 Bksl:19,1,1 PgUp:13,1 c20r2:@E2 PgDn:13,5,1 Z:14,0 X:14,0,1 C:14,0,2 V:14,0,5 Slash:13,8,3
    Up:13,2,1 LWin:10,3 Space:13,16,1 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:@2A0 F5:0,0,3 F6:0,0,3 LWin:_',
} satisfies KeyboardModel
