import like from '../kv6602/kv6602_qj017_qv536_c_3m_1k_1k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Ins:Del Del:_',
  fn: 'Home:19,1,3 PgUp:19,1 PgDn:19,1,1 B:19,5',
  mac: 'F4:10,27,227,43',
} satisfies KeyboardVariant
