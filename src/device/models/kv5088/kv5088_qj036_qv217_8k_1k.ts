import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv217_us_3m_32k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c14r0:Ins @EA:@E9 13,2,2:_ Home:_ @E9:@EA 13,2,1:_ 13,1:_ c15r3:13,2,1 c15r4:13,2,2',
  fn: 'Ins:13,1 Minus:13,3,1 Equal:13,3,2 c14r1:_',
  mac: 'F3:LCtl+Up',
} satisfies KeyboardVariant
