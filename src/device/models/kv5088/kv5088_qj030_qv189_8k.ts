/*
 * Turns the inherited Hash cell into Enter and the Enter cell into Bksl, each with an Fn entry.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv612_qv189_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ Hash:Enter Enter:Bksl IsoBksl:_',
  fn: 'Enter:10,12 Bksl:13,1',
} satisfies KeyboardVariant
