import type { KeyboardVariant } from '../model'
import like from './kv5088_qj002_qv454_1m_8k_v400'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
