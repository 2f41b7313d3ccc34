/*
 * Blanks the fn codes of 1 to 4 and RCtl, and gives End 13,5,1.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qj003_qv110_qv241_qv242_1m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: '1:_ 2:_ 3:_ 4:_ End:13,5,1 RCtl:_',
} satisfies KeyboardVariant
