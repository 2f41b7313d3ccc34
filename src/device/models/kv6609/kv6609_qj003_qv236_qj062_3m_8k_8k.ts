import type { KeyboardVariant } from '../model'
import like from './kv6609_qj003_qv236_3m_8k_8k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'c19r0:19,1 c19r1:19,1,1 c19r2:19,1,3',
  fn: 'c13r0:10,12 Back:10,9 Home:13,9,1,2 PgUp:13,9,2,2 End:13,9,1,1 PgDn:13,9,2,1 @E2:19,3',
} satisfies KeyboardVariant
