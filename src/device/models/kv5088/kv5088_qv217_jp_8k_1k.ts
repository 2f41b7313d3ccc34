/*
 * Puts Ins in the place of Home and 10,12 on Fn with Ins, and sets 14,0 codes on 1 to 4.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv051_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Ins',
  fn: 'Ins:10,12 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:_ End:_ Hash:13,1 PgUp:_ RCtl:10,8 Left:13,5 Right:13,5,1',
} satisfies KeyboardVariant
