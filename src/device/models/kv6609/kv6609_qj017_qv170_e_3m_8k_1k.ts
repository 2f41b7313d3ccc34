import like from '../kv5088/kv5088_qj017_qv170_c_3m_8k_1k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: '@E9:19,1,1 c19r0:@E9 @EA:19,1 c19r1:@EA @E2:19,1,3 c19r2:@E2 Fn:_ RCtl:Fn Left:RCtl Down:Left Right:Down N0:Right NAdd:N0 c17r5:NAdd',
  fn: 'RCtl:_ Left:13,3,1 Down:13,2,2 Right:13,3,2 F4:LWin+Tab PgUp:_ 19,1,3:19,3 @E2:19,3 PgDn:_',
  mac: 'F4:10,26,227,43 F5:LCtl+LWin+Space F6:RWin+LSh+3 LWin:10,3',
} satisfies KeyboardVariant
