import like from '../kv6609/kv6609_qv027_v7_us_8k_8k_3m'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: '@CD:_ @E9:_ 19,1,1:_ c18r0:@EA @EA:_ 19,1:_ c18r1:@E9 c18r2:@E2',
  fn: 'Del:_ c14r0:_ @E2:19,3 Enter:10,9',
  mac: 'F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
