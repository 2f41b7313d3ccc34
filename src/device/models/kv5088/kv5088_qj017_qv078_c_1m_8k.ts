/*
 * Differs from the base only by blanking Fn on 1 to 4 and Back.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_qv078_d_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: '1:_ 2:_ 3:_ 4:_ Back:_',
} satisfies KeyboardVariant
