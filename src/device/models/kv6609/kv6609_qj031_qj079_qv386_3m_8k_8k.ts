import like from '../kv5088/kv5088_qj078_qj031_qj079_qv386_d_3m_8k_8k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'c18r0:@E9 @EA:19,1,1 c18r1:@EA @E9:19,1 c18r2:@E2 @E2:19,1,3',
  fn: 'Esc:10,2 Del:10,12 P:_ @E2:19,3 C:_ RCtl:10,24',
  mac: 'F6:@221',
} satisfies KeyboardVariant
