/*
 * Takes its keys from the base model and changes only five Fn entries.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj013_qv039_pro_b_8k_1m'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Q:14,0,5 E:14,0 R:14,0,1 T:14,0,2 L:10,8',
} satisfies KeyboardVariant
