import type { KeyboardVariant } from '../model'
import like from './yc3123_qj004_qv256_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: 'Home:10,9',
} satisfies KeyboardVariant
