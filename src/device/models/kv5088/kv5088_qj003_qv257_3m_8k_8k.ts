/*
 * Uses the precision family, drops the End key and sets paired Fn codes on LBr with RBr and PgUp
 * with PgDn.
 */
import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj003_qv405_qv406_3m_1k_soc'

export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  like,
  keys: 'End:_',
  fn: 'Del:10,24 LBr:13,8,2,2 RBr:13,8,2,1 PgUp:13,8,1,1 PgDn:13,8,1,2',
  mac: 'F3:LCtl+Up F4:@2A0 F5:0,0,3 F6:0,0,3',
} satisfies KeyboardVariant
