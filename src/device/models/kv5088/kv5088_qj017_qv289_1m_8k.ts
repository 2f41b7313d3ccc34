/*
 * Uses the turquoise palette, blanks Fn on Back, Q, W, E and R, and sets A and S.
 */
import type { KeyboardVariant } from '../model'
import { turquoisePalette } from '../own-values'
import like from './kv5088_qj017_qv289_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: turquoisePalette },
  like,
  fn: 'Back:_ Q:_ W:_ E:_ R:_ A:10,5,1 S:10,5',
} satisfies KeyboardVariant
