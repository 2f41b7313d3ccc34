/*
 * Takes the ISO keys out of the like table: Hash and IsoBksl become '_' and c13r2 becomes Bksl.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv053_qv054_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c13r2:Bksl Hash:_ IsoBksl:_',
} satisfies KeyboardVariant
