/*
 * Adds three bottom-row keys by place: c3r5 is slot 3 × 6 + 5 = 23, then 29 and 35.
 */
import like from '../kv5088/kv5088_qj003_1m_8k_kv1049es'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'Ins:_ c3r5:@EA c4r5:@E9 c5r5:@E2 RCtl:_',
  fn: 'P:PrSc LBr:ScLk RBr:Pause Bksl:13,1 Del:13,5,1 A:_ S:_ L:Ins Semi:Home Quote:End PgUp:10,9 PgDn:_',
} satisfies KeyboardVariant
