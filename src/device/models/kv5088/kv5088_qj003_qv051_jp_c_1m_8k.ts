/*
 * Drops the Fn bindings on Minus and Equal and rebinds F5 and F6 on mac.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv051_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Minus:_ Equal:_',
  mac: 'F5:0,0,1 F6:0,0,1',
} satisfies KeyboardVariant
