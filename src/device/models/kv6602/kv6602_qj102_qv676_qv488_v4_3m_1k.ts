import like from '../kv5088/kv5088_qj021_qv344_3m_8k_8k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'PrSc:Del Del:@E2 Ins:Home @E2:_ c14r4:End',
  fn: `
    F1:LWin+E F2:@221 Del:13,5 Minus:13,3,1 Equal:13,3,2 Back:10,8 U:14,0,6 P:13,8 RBr:13,5,1 Bksl:13,1 PgUp:10,12 A:_
    S:_ L:10,12 Z:13,8,1,2 X:13,8,1,1 C:13,8,2,2 V:13,8,2,1 B:13,8,3 M:@E2 Comma:@EA Dot:@E9
  `,
  mac: 'F3:@29F F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
