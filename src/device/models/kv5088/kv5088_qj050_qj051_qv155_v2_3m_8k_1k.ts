/*
 * Takes its keys, Fn and mac entries unchanged from the imported model.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_0005_qj050_qj051_qv155_v2_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
