/*
 * Swaps two pairs of codes and moves LWin to c1r5, blanking the 10,3 that LAlt would inherit at
 * c2r5.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv305_3m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E9:@EA @EA:@E9 19,3,1:19,3,2 c1r5:LWin LWin:LAlt LAlt:_ 19,3,2:19,3,1',
  fn: 'Del:19,2 LWin:10,3 LAlt:_',
  mac: 'F3:LCtl+Up+_ F4:@29F F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardVariant
