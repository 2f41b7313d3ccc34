import type { KeyboardVariant } from '../model'
import like from './kv6609_qv027_v7_us_8k_8k_3m'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Bksl:Enter Enter:Hash c1r4:IsoBksl',
  fn: 'Enter:10,12 Hash:13,1',
} satisfies KeyboardVariant
