import type { KeyboardVariant } from '../model'
import like from './kv5088_qv022_dm_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'S:_ Z:10,5 X:10,9',
} satisfies KeyboardVariant
