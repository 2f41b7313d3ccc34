import type { KeyboardVariant } from '../model'
import like from './kv5088_qv592_8k_8k_hall'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
