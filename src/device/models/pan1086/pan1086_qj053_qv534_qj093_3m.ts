/*
 * Fn:RCtl and RCtl:Fn swap cleanly, because both names are looked up in the base layout.
 */
import like from '../kv5088/kv5088_qj003_1m_8k_kv1049es'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'Ins:Grave Fn:RCtl RCtl:Fn',
  fn: 'Esc:10,2 Y:PrSc U:ScLk I:Pause O:Ins P:End LBr:Home RBr:13,5,1 Bksl:13,1 Del:_ Enter:10,9 PgUp:_ PgDn:_ Space:_',
} satisfies KeyboardVariant
