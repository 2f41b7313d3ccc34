import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_qj023_qv170_d_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '19,1:_ 19,1,1:_ @E2:_ 19,1,3:@E2',
  fn: '1:_ 2:_ 3:_ 4:_ Back:_ c19r2:_ @E2:_',
} satisfies KeyboardVariant
