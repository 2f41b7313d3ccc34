import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qj062_qv708_qj062_qv709_qv710_3m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c9r5:RAlt RAlt:Fn Fn:RCtl',
  fn: 'LBr:13,8,5 RBr:13,8,6 A:_ S:_ PgUp:13,8,8 M:10,5,3 PgDn:13,8,7 RAlt:10,8 Fn:_',
  mac: 'LWin:_',
} satisfies KeyboardVariant
