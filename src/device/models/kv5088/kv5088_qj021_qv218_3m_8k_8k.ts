/*
 * Names the precision family, unlike its base. LWin:10,3 undoes the base's Mac blank on that key.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv344_3m_8k_8k'

export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  like,
  keys: '@EA:_ @E9:_ @E2:_',
  fn: 'Esc:_ RBr:_',
  mac: 'F5:0,0,3 F6:0,0,3 LWin:10,3',
} satisfies KeyboardVariant
