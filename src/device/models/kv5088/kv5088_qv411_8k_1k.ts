import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qj062_qv708_qj062_qv709_qv710_3m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Ins:_ Tab:13,8,5 P:_ Caps:10,2 PgUp:13,8 RSh:10,13 PgDn:13,8,3 Space:_ RAlt:_',
} satisfies KeyboardVariant
