import type { KeyboardVariant } from '../model'
import like from './kv6602_qv024_3m_1k_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'c20r0:19,1 c20r1:19,1,1 c20r2:19,1,3',
  fn: 'U:_ Del:10,9 End:19,2 @E2:19,3',
} satisfies KeyboardVariant
