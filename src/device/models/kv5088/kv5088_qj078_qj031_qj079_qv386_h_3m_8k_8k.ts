/*
 * Turns the like table into an ISO layout: c12r3 and c1r4 are '_' there and become Hash and
 * IsoBksl.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj078_qj031_qj079_qv386_d_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
  fn: 'F3:LAlt+Tab',
} satisfies KeyboardVariant
