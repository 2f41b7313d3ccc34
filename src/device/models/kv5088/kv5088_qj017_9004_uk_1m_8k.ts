/*
 * Changes the base only in its British keys: Hash, IsoBksl and no Bksl.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv046_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
} satisfies KeyboardVariant
