import type { KeyboardVariant } from '../model'
import like from './yc3123_qj004_qv071_mx_b_1m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: '13,6:13,6 13,6,1:13,6,1 Ins:10,9 Enter:10,34',
} satisfies KeyboardVariant
