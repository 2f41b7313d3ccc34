/*
 * Reuses the sibling's layout whole, so a change there also applies here.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj053_qv185_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
