/*
 * Puts codes at column 16, rows 0 to 2, and moves PgUp and PgDn up one key.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv569_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:_ c16r0:13,2,2 c16r1:13,2,1 End:PgUp c16r2:13,1 PgUp:PgDn PgDn:_ RCtl:_',
  fn: 'O:_',
  mac: 'F4:@2A0',
} satisfies KeyboardVariant
