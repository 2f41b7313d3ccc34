import type { KeyboardVariant } from '../model'
import like from './yc3123_yc_qv687_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: '@E2:@E2 c15r0:@E9 @E9:@EA',
} satisfies KeyboardVariant
