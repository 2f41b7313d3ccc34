import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qv190_8k_dm'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'c13r0:Ins c14r0:Del @EA:_ Ins:Home @E9:_ Del:PgUp @E2:_ c12r3:Hash PgUp:PgDn IsoBksl:_ PgDn:End RAlt:Fn Fn:_',
  fn: `
    Ins:13,1 Del:13,5,1 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Minus:13,8,6 Equal:13,8,5 Back:10,8 Home:_ Tab:10,24 U:PrSc
    I:ScLk O:Pause P:_ LBr:13,8,3 RBr:13,8 PgUp:_ Caps:10,12 PgDn:_ M:_ Slash:_ RSh:_ End:13,1,3,1 Fn:_
  `,
} satisfies KeyboardVariant
