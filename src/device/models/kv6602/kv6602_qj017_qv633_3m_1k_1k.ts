import type { KeyboardVariant } from '../model'
import { violetPalette } from '../own-values'
import like from './kv6602_qj017_qv049_3m_1k_1k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: violetPalette },
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
  fn: `
    @E2:_ F1:@70 F2:@6F F3:LWin+D F4:@E2 F5:@18A F6:@223 F7:@194 F8:@192 F9:@183 F10:@B6 F11:@CD F12:@B5 Del:ScLk
    Home:13,1 W:10,10 U:_ I:_ O:_ P:_ PgUp:13,5,1 PgDn:PrSc X:10,9 c16r5:_
  `,
} satisfies KeyboardVariant
