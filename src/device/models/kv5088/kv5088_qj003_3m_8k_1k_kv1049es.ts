/*
 * Takes the imported model's layers unchanged and states the protocol family alone.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
