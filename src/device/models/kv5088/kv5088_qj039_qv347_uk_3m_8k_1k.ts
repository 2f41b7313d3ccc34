import type { KeyboardVariant } from '../model'
import like from './kv5088_qj039_qv347_uk_1m_8k_kv1049es'

// A part of the Fn layer is taken from a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
