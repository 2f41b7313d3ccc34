/*
 * Moves Del to c8r5, puts Ins in its old place, and clears six coded places. The Mac list replaces
 * F3 to F6, which Fn also sets.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv067_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:Ins c14r0:Pause 19,3,1:_ @E9:_ 19,3,2:_ @EA:_ 19,3,3:_ @E2:_ c8r5:Del',
  fn: `
    F3:LAlt+Tab F4:LWin+D F5:@224 F6:@221 F8:@B7 Back:_ U:PrSc RBr:13,6,7 PgUp:_ H:13,6,6 PgDn:_ Space:10,8 Del:10,12
  `,
  mac: 'F3:LCtl+Up+_ F4:@2A0 F5:LCtl+Down+_ F6:LWin+Space',
} satisfies KeyboardVariant
