import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv736_qj041_v1_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PrSc:_ Ins:Home @EA:@E9 @E9:@EA @E2:@CD c14r4:End',
  fn: 'PgUp:13,3,2 Left:13,5,0,2 Right:13,5,0,1',
  mac: 'F3:LCtl+Up',
} satisfies KeyboardVariant
