import like from '../kv5088/kv5088_qj017_qv170_c_3m_8k_1k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Fn:_ RCtl:Fn Left:RCtl Down:Left Right:Down N0:Right NAdd:N0 c17r5:NAdd',
  fn: 'RCtl:_ Left:13,3,1 Down:13,2,2 Right:13,3,2 F4:LWin+Tab RBr:10,9',
  mac: 'F4:10,26,227,43 F5:LCtl+LWin+Space F6:RWin+LSh+3',
} satisfies KeyboardVariant
