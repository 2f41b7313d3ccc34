import like from '../kv5088/kv5088_qj078_qj031_qv393_3m_8k_8k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'c14r0:@E2 c15r0:@E9 c16r0:19,1,1 @EA:_ 19,1:_ c15r1:@EA c16r1:19,1 @E9:_ 19,1,1:_ @E2:_ 19,1,3:_',
  fn: 'Esc:10,2 @E2:19,3 P:_ c19r2:_ C:_ RCtl:10,24',
  mac: 'F6:@221',
} satisfies KeyboardVariant
