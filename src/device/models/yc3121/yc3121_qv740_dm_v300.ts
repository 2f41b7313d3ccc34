import like from '../kv5088/kv5088_qj002_qv454_qv130_1m_8k_rt002'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Yc3121V300KeyboardProtocol',
  like,
  keys: 'Home:Ins End:Del',
  fn: 'Esc:Grave J:Home LCtl:10,2 Space:10,2',
} satisfies KeyboardVariant
