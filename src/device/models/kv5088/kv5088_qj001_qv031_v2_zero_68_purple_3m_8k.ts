/*
 * Adds one Fn binding, on Space, which the base layout leaves unbound.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qv475_v2_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Space:13,8',
} satisfies KeyboardVariant
