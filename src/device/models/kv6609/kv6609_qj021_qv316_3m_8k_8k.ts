import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj017_qj023_qv170_d_3m_8k_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: `
    Del:PrSc Ins:_ NumLk:NSub c16r0:NAdd c17r0:NEnt c18r0:@EA @EA:_ Home:Del NDiv:NumLk c16r1:NDiv NSub:@E9 @E9:_
    c18r2:@E2 @E2:19,1,3 19,1,3:10,14 NAdd:_ N1:_ N2:N1 N3:N2 c17r4:N3 c9r5:RAlt RCtl:_ N0:_ NDot:N0 NEnt:NDot
  `,
  fn: `
    Esc:_ F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 PrSc:10,25 Minus:13,1 Equal:13,5,1 RBr:_ Bksl:_ PgUp:10,24
    19,1,3:_ 10,14:_ A:_ S:_ Enter:_ PgDn:13,8 Z:_ X:10,12 C:_ V:_
  `,
  mac: 'F1:@70 F2:@6F F4:@221 F5:0,0,3 F6:0,0,3 Bksl:144,1,0,255 PgUp:_ Enter:5,0,0,106 PgDn:_ Up:_ Down:_ Right:_',
} satisfies KeyboardVariant
