/*
 * Moves LWin from c2r5 to c1r5; LAlt takes c2r5, so the 10,3 inherited there must be blanked.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv093_rt001_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'RSh:_ c13r4:RSh c1r5:LWin LWin:LAlt LAlt:_',
  fn: 'End:13,8,5 LWin:10,3 LAlt:_',
  mac: 'F3:@29F F4:@2A0 F5:18,0,227,44 F6:RWin+LSh+4 LWin:_',
} satisfies KeyboardVariant
