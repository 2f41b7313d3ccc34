import like from '../kv6602/kv6602_qj017_qv127_c_3m_1k_rgb_kb'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Del:_ @E9:@E2 19,1,1:_ c18r0:25,2,1 Home:Del @EA:@E9 19,1:_ c18r1:25,2,2 19,1,3:@EA @E2:_ Fn:_ c10r5:Fn',
  fn: 'RBr:10,12 PgUp:25,2,1 A:10,5,1 S:10,5 PgDn:25,2,2 c14r4:_',
  mac: 'F3:LCtl+Up F4:10,26,227,43 F6:RWin+LSh+3',
} satisfies KeyboardVariant
