/*
 * Inherits the like table and sets Back, Q, W, E and R to '_' on the Fn layer.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv240_soc_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Back:_ Q:_ W:_ E:_ R:_',
} satisfies KeyboardVariant
