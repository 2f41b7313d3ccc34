/*
 * Reuses the like table as it is, under the MagneticKeyboardProtocol family.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv027_1m_8k_hall'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
