/*
 * Adds Fn entries on Back, Q, E, R and T, which the base leaves without any.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj013_qv627_pro_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Back:10,8 Q:14,0,5 E:14,0 R:14,0,1 T:14,0,2',
} satisfies KeyboardVariant
