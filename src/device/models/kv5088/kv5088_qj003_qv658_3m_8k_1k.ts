import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv736_qj041_v1_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PrSc:_ Ins:_ Bksl:_ c12r3:Hash c1r4:IsoBksl c9r5:RAlt RAlt:Fn Fn:_',
  fn: 'Hash:13,1 LCtl:10,8 Space:_ Minus:_',
  mac: 'F5:F5 F6:F6',
} satisfies KeyboardVariant
