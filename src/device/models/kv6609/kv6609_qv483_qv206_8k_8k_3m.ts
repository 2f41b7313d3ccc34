import like from '../kv5088/kv5088_qv206_8k_001'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Home:_ c14r0:Ins @EA:@E2 @E9:@EA @E2:@E9 c1r5:LWin LWin:LAlt LAlt:_ Fn:_ RCtl:Fn c11r5:RCtl',
  fn: 'c13r0:@E9 LWin:10,3 LAlt:_',
  mac: 'F3:LCtl+Up F4:@29F F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardVariant
