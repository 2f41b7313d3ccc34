import type { KeyboardVariant } from '../model'
import like from './yc3123_qj017_qv056_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
} satisfies KeyboardVariant
