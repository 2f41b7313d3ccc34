/*
 * Sets four Fn bindings down the left side, from 13,8 to 13,8,3.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj013_qv039_pro_b_8k_1m'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Tab:13,8 Caps:13,8,1 A:13,8,2 LAlt:13,8,3',
} satisfies KeyboardVariant
