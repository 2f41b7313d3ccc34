import type { KeyboardVariant } from '../model'
import like from './kv5088_qj002_qv454_qv130_1m_8k_rt002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Esc:Grave Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 LCtl:10,2 Space:10,8',
} satisfies KeyboardVariant
