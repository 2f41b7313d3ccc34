import type { KeyboardVariant } from '../model'
import like from './kv5088_qv580_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c13r2:Bksl Hash:_ IsoBksl:_',
  fn: 'Bksl:13,1 c12r3:_',
} satisfies KeyboardVariant
