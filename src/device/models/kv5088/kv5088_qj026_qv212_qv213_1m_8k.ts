/*
 * Puts codes in column 15, blanks F1 to F12 in the Mac list, and uses 4 and 5 there instead.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qv031_v2_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@EA c15r1:@E9 c15r2:@E2 Hash:_',
  fn: 'Del:_ A:10,5 S:10,5,1 PgUp:13,8 PgDn:13,8,3',
  mac: 'F1:_ F2:_ F3:_ F4:_ F5:_ F6:_ F7:_ F8:_ F9:_ F10:_ F11:_ F12:_ 4:18,0,227,44 5:LCtl+Up',
} satisfies KeyboardVariant
