import type { KeyboardVariant } from '../model'
import like from './kv6602_qj017_qv536_c_3m_1k_1k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'Ins:Del Del:_ c19r2:@E2',
  fn: 'Home:19,1,3 PgUp:19,1 PgDn:19,1,1 B:19,5',
  mac: 'F3:@29F F4:10,27,227,43 F6:LWin+LSh+3',
} satisfies KeyboardVariant
