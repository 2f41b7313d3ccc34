/*
 * Reworks a kv5088 layout: RAlt takes Fn's old place, Fn moves to c11r5, and Del moves to c13r0.
 */
import like from '../kv5088/kv5088_qj001_qj023_qv473_8k_1k_3m'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: `
    c13r0:Del Del:_ 13,3,1:_ @E2:_ 13,3,2:_ @E9:_ c12r3:Hash @EA:_ c1r4:IsoBksl 13,2,1:_ RAlt:_ Fn:RAlt c11r5:Fn
    13,2,2:_
  `,
  fn: 'Del:13,5,1 c14r0:_ Back:10,9 Tab:10,24 U:_ c9r5:_ RAlt:10,8',
} satisfies KeyboardVariant
