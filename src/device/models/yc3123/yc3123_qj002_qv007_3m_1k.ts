import like from '../kv5088/kv5088_qj003_1m_8k_kv1049es'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'Ins:Home Del:End',
  fn: `
    Esc:10,2 Home:13,5,1 T:14,0,6 U:PrSc I:ScLk O:Pause LBr:_ RBr:_ Bksl:13,1 End:_ J:Ins L:Del PgUp:_ PgDn:_ Space:_
  `,
} satisfies KeyboardVariant
