import type { KeyboardVariant } from '../model'
import like from './yc3123_qv157_3m_1k_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: '@E2:19,3',
} satisfies KeyboardVariant
