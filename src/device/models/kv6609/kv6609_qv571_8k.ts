import type { KeyboardVariant } from '../model'
import like from './kv6609_qv027_v7_us_8k_8k_3m'

// Which key this keyboard has is known, not where its matrix holds it: the places are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: '@CD:@E2',
} satisfies KeyboardVariant
