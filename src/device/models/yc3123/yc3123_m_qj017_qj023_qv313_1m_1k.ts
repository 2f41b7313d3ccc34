import like from '../kv5088/kv5088_qj017_1m_8k_kv1049es'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'Ins:_ End:_ RAlt:_',
  fn: 'F6:LWin+Space Home:Ins X:10,9',
  mac: 'F6:10,24,224,44 LWin:_',
} satisfies KeyboardVariant
