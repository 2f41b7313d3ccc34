/*
 * Blanks the base's Fn entries on Back, Z, X, C and V, and names a different protocol family.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv496_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Back:_ Z:_ X:_ C:_ V:_',
  mac: 'LWin:_',
} satisfies KeyboardVariant
