import like from '../kv5088/kv5088_qj071_qv308_3m_8k_1k'
import type { KeyboardVariant } from '../model'
import { steadyColours } from '../own-values'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  own: { sideLightColours: steadyColours },
  like,
  keys: '@EA:@E2 @E2:@EA',
  fn: 'O:_ L:_ Dot:13,8',
  mac: 'F3:LCtl+Up+_ LWin:_',
} satisfies KeyboardVariant
