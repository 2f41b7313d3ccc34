/*
 * Clears three coded places and moves LWin into LAlt's place; 10,3 follows, leaving c1r5 blank.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@EA:_ @E9:_ @E2:_ LWin:_ LAlt:LWin c3r5:LAlt',
  fn: 'c1r5:_ LWin:10,3',
  mac: 'LWin:_',
} satisfies KeyboardVariant
