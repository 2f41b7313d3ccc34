import type { KeyboardVariant } from '../model'
import like from './yc3123_qj019_qv363_pro_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: 'Q:10,11 Z:8,0,4,1 X:8,0,4,2 C:8,0,4,3',
} satisfies KeyboardVariant
