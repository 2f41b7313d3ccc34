import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qj015_qv031_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@E9 Home:Del c15r1:@EA Del:PgUp c15r2:@E2 PgUp:PgDn PgDn:_ RAlt:Fn Fn:RCtl',
  fn: 'Del:Home',
  mac: 'LWin:_',
} satisfies KeyboardVariant
