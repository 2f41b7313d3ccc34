import type { KeyboardVariant } from '../model'
import like from './kv6602_qv024_3m_1k_1k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'c20r0:19,1 c20r1:19,1,1 c20r2:19,1,3',
  fn: 'U:_ Del:10,9 End:19,2 @E2:19,3',
} satisfies KeyboardVariant
