import like from '../kv5088/kv5088_qj017_qv114_8k_1k'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: '@EA:_ @E9:_ @E2:_',
  fn: 'F4:10,129 F6:LWin+Space X:10,9',
  mac: 'F4:10,129 F6:10,129 LWin:_',
} satisfies KeyboardVariant
