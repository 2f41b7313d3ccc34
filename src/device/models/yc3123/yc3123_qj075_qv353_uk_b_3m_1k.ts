/*
 * Repeats the base's 7 and 8, gives no COMMONCOLOR, and sets LAlt in fn.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qj075_qv353_uk_3m_1k_rgb_kb_soc_v100'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  fn: 'LAlt:0,0,3',
} satisfies KeyboardVariant
