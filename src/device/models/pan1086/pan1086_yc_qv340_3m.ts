/*
 * Moves several keys of a kv5088 layout: Ins goes to the place of ScLk, and PrSc to that of Pause.
 */
import like from '../kv5088/kv5088_qv254_8k_1k'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'PrSc:_ ScLk:Ins Pause:PrSc Ins:_ NAdd:_ Hash:_ c18r3:NAdd IsoBksl:_ RAlt:_ Fn:RAlt c11r5:Fn',
  fn: 'P:10,9 Enter:10,4 B:10,8 N2:_',
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardVariant
