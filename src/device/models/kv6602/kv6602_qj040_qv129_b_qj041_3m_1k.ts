import type { KeyboardVariant } from '../model'
import like from '../pan1086/pan1086_qj006_qv014_soc'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: '@E2:_ @EA:_ @E9:_ c20r0:19,1 @192:_ c20r1:19,1,1 c20r2:19,1,3 c20r3:@E2 c20r4:@EA Fn:RWin Menu:Fn c20r5:@E9',
  fn: 'Back:19,2 Ins:10,131 Home:10,9 PgUp:13,5 I:_ O:_ P:_ End:_ PgDn:19,1,1 19,1,3:19,3 L:10,132',
  mac: 'F3:LCtl+Up F4:@221 F:_ LWin:_',
} satisfies KeyboardVariant
