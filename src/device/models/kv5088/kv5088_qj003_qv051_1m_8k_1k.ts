/*
 * Adopts every layer of the imported model as it is, naming just the family.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv051_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
