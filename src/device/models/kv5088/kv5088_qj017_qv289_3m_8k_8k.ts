/*
 * Takes the base's layout as it is, stating only the protocol family.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_qv289_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
