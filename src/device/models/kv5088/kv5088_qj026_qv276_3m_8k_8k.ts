/*
 * Changes only Fn on Q, W, E, R and Enter.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv276_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Enter:10,8',
} satisfies KeyboardVariant
