/*
 * Puts three coded keys in column 15 and clears LWin on mac.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv130_3m_8k_8k_rt002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@EA c15r1:@E9 c15r2:@E2',
  mac: 'LWin:_',
} satisfies KeyboardVariant
