import type { KeyboardVariant } from '../model'
import like from './kv5088_qv611_dm_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Back:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5',
} satisfies KeyboardVariant
