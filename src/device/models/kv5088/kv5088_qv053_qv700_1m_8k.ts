/*
 * Inherits the like table and sets Back, Z, X, C and V to '_' on the Fn layer.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv053_qv054_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Back:_ Z:_ X:_ C:_ V:_',
} satisfies KeyboardVariant
