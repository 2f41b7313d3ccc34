import type { KeyboardVariant } from '../model'
import like from './kv5088_qj039_qv347_uk_1m_8k_kv1049es'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
