import type { KeyboardVariant } from '../model'
import like from './kv5088_qv157_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: '1:_ 2:_ 3:_ 4:_ K:13,6 L:13,6,1 Semi:13,6,2 Quote:13,6,128 Z:_ X:_ C:_ V:_ LAlt:_ Space:_',
} satisfies KeyboardVariant
