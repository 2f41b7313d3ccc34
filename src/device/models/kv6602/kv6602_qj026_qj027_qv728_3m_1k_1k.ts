import type { KeyboardVariant } from '../model'
import like from './kv6602_qj026_qj027_qv398_3m_1k_1k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: '@EA:_ c18r0:@EA @E9:_ c18r1:@E9 @E2:_ c18r2:@E2 c18r3:25,2 c18r4:25,2,1 c18r5:25,2,2',
  fn: 'Back:10,9',
} satisfies KeyboardVariant
