/*
 * Shifts LWin to c1r5 and LAlt to LWin's old place. Fn names follow the new legends, hence
 * LWin:10,3 beside LAlt:_.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv093_rt001_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c16r0:@EA c16r1:@E9 c16r2:@E2 c1r5:LWin LWin:LAlt LAlt:_',
  fn: 'F6:PrSc Del:13,9 End:_ Z:8,0,4 X:8,0,4,1 C:8,0,4,2 V:8,0,4,3 LWin:10,3 LAlt:_',
  mac: 'F3:@29F F4:@2A0 F5:10,24 F6:RWin+LSh+4 LWin:_',
} satisfies KeyboardVariant
