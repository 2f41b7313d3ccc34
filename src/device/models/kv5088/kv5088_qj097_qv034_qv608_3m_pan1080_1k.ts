/*
 * Puts the like table under the PrecisionMagneticKeyboardProtocol family and sets M to '_' on the
 * Fn layer.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv240_soc_8k'

export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  like,
  fn: 'M:_',
} satisfies KeyboardVariant
