import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qv031_v2_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Del Del:PgUp PgUp:PgDn PgDn:_ RAlt:Fn Fn:RCtl',
  fn: 'Del:Home A:10,5 S:10,5,1',
} satisfies KeyboardVariant
