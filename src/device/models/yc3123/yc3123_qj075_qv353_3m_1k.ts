/*
 * Blanks fn on Esc, Slash, RAlt, Menu and RCtl, and gives Dot 10,10.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qj075_qv353_3m_1k_3364'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  fn: 'Esc:_ Dot:10,10 Slash:_ RAlt:_ Menu:_ RCtl:_',
} satisfies KeyboardVariant
