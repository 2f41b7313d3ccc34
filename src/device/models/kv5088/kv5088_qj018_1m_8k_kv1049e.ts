/*
 * Rotates three keys: Del's place becomes PgUp, PgUp's becomes PgDn, PgDn's becomes Del.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv449_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:PgUp PgUp:PgDn PgDn:Del',
  fn: 'Z:8,0,4 X:8,0,4,1',
} satisfies KeyboardVariant
