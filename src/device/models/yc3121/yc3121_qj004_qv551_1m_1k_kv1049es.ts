import type { KeyboardVariant } from '../model'
import like from './yc3121_qj004_qv095_1m_1k_v300'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Yc3121V300KeyboardProtocol',
  like,
  fn: 'Back:13,1,3,1 U:_ P:Pause Space:_',
  mac: 'F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
