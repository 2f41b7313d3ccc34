import type { KeyboardVariant } from '../model'
import like from './kv6609_qj044_qv664_8k_8k_3m'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'c16r4:@E2',
  fn: `
    F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F9:@B5 Grave:10,5,3 Back:_ Home:_ PgUp:13,1 Tab:_ P:10,12 Bksl:_
    Del:13,9 End:_ PgDn:13,5,1 Z:13,8 X:13,8,3 C:13,8,1 V:13,8,2 B:10,8 RAlt:_
  `,
  mac: 'c1r0:_ F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
