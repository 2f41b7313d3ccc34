/*
 * Adds Fn entries on N1 to N4; the base's Mac list already covers N1 and N4.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj022_5_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'N4:14,0,5 N1:14,0 N2:14,0,1 N3:14,0,2',
} satisfies KeyboardVariant
