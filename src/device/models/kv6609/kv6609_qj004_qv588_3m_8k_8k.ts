import type { KeyboardVariant } from '../model'
import like from '../kv6602/kv6602_qj010_qv373_3m_1k_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Home:ScLk c15r0:Ins c16r0:Home c17r0:End 10,14:_ Ins:Del Del:PgUp PgUp:PgDn PgDn:_ c9r5:Fn RCtl:_ Fn:RCtl',
  fn: `
    F1:@70 F2:@6F F3:@192 F4:@194 F5:@18A F6:@223 PrSc:_ ScLk:_ Ins:10,12 Grave:10,5,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5
    Minus:13,8,1,1 Equal:13,8,1,2 Back:10,8 Del:13,1,3,1 Q:_ W:_ E:_ R:_ O:ScLk P:Pause RBr:10,35 Bksl:19,2 PgUp:Home
    @E2:19,3 19,1,3:_ A:_ S:_ Semi:13,8,2 Quote:13,8,3 Enter:13,8 PgDn:End Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 M:Menu
    Slash:_ RSh:13,5,1 Space:10,34 c10r5:_ RCtl:13,1
  `,
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
