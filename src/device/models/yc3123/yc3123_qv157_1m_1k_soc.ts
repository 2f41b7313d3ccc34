/*
 * Blanks the base's fn codes on 1 to 4 and LAlt.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qv157_3m_1k_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: '1:_ 2:_ 3:_ 4:_ LAlt:_',
} satisfies KeyboardVariant
