import like from '../kv6602/kv6602_qj017_qv536_c_3m_1k_1k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Ins:Del Del:_ c18r0:@EA c18r1:@E9 c18r2:@E2 c18r3:25,2',
  fn: 'PgUp:25,2,1 PgDn:25,2,2',
  mac: 'F4:10,24,227,43',
} satisfies KeyboardVariant
