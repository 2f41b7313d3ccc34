import like from '../kv6602/kv6602_qj004_qv085_qv086_3m_1k_1k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  fn: 'L:13,8,1 Semi:13,8,2 Quote:13,8,3 Enter:13,8 Slash:13,5 RAlt:_',
  mac: 'Esc:10,13',
} satisfies KeyboardVariant
