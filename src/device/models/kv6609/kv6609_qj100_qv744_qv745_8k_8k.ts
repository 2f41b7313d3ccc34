import like from '../kv5088/kv5088_qv590_8k_8k_0001'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  fn: 'Grave:13,1,3,13 Minus:@EA Equal:@E9 Back:10,12 Tab:10,16,1 LSh:14,3',
} satisfies KeyboardVariant
