/*
 * Swaps Home and Del, so 13,5,1 must be set again on Home's new place.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj013_qv142_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:Pause Home:Del Del:Home',
  fn: 'Del:_ Home:13,5,1',
} satisfies KeyboardVariant
