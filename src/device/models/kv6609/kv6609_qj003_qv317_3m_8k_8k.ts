import type { KeyboardVariant } from '../model'
import like from '../pan1086/pan1086_qv349_soc'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: '10,9:_ @EA:10,12 @E9:@EA PgUp:End c15r2:@E9 PgDn:PgUp c14r4:PgDn c9r5:Fn RAlt:RCtl Fn:_',
  fn: 'Back:10,8 L:_ Space:10,12 c16r5:13,3,2',
  mac: 'F3:@29F',
} satisfies KeyboardVariant
