import type { KeyboardVariant } from '../model'
import like from './yc3123_qv546_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: '@E2:19,3',
} satisfies KeyboardVariant
