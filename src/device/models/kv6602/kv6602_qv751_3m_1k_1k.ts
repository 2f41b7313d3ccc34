import type { KeyboardVariant } from '../model'
import like from './kv6602_qj013_qv713_pro_3m_1k_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'Grave:_ c13r0:@E2 @E2:_ @EA#2:_ Ins:@EA @EA:_ @E9#2:_ @E2#2:_ RAlt:_ Fn:RAlt RCtl:Fn',
  fn: `
    Back:_ Tab:13,5,1 Q:_ W:_ E:_ R:_ T:_ U:13,3,2 I:10,2 O:13,2,1 P:_ Bksl:_ Del:_ A:10,5 S:10,5,1 J:13,3,1 K:13,1
    L:13,2,2 Enter:_ PgUp:_ Z:14,0 X:14,0,1 C:14,0,2 V:14,0,5 B:_ N:_ Up:_ PgDn:_ LCtl:_ Space:_ Left:_ Down:_ Right:_
  `,
} satisfies KeyboardVariant
