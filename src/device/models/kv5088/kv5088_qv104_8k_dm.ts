import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qj015_qv031_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@E9 Home:Del c15r1:@EA Del:PgUp c15r2:@E2 PgUp:PgDn PgDn:_ RAlt:Fn Fn:RCtl',
  fn: 'Del:Home',
  mac: 'c16r0:13,3,2 @EA:@E2 c16r1:13,3,1 @E2:@EA c15r3:@E9 c15r4:13,2,2 LWin:_ c15r5:13,2,1',
} satisfies KeyboardVariant
