import type { KeyboardVariant } from '../model'
import like from './yc3123_qv714_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'PrSc:_ Pause:_ Home:_ End:_ @E2:_ c18r3:@E2',
  fn: 'Del:19,2 @E2:19,3',
} satisfies KeyboardVariant
