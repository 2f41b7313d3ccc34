import type { KeyboardVariant } from '../model'
import like from './kv6609_qj003_qv754_3m_8k_8k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: `
    Del:PrSc Home:_ c15r0:NSub c16r0:NAdd c17r0:NEnt 13,1:_ PgUp:Ins 13,2,1:_ PgDn:Del 13,2,2:_ Hash:_ End:Home
    NSub:13,1 IsoBksl:_ c14r4:End NAdd:13,2,1 NEnt:13,2,2
  `,
  fn: `
    PrSc:_ Minus:13,8,6 Equal:13,8,5 Ins:10,24 NumLk:13,8 LBr:13,8,8 RBr:13,8,7 Del:10,12 A:10,5,1 S:10,5 Home:13,8,3
    NDot:13,3,2
  `,
} satisfies KeyboardVariant
