import type { KeyboardVariant } from '../model'
import like from './yc3123_qj019_qv363_pro_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'PgUp:@EA PgDn:@E9',
} satisfies KeyboardVariant
