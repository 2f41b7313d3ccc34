import like from '../kv5088/kv5088_qj002_qv454_qv130_1m_8k_rt002'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3121V300KeyboardProtocol',
  like,
  fn: 'Esc:Grave O:Del LCtl:10,2',
  mac: 'LWin:_',
} satisfies KeyboardVariant
