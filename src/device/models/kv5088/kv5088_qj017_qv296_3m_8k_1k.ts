/*
 * Sets the turquoise palette, adds IsoBksl, drops RCtl, and moves Fn settings onto Back, Q, W, E
 * and R.
 */
import type { KeyboardVariant } from '../model'
import { turquoisePalette } from '../own-values'
import like from './kv5088_qv046_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: turquoisePalette },
  like,
  keys: 'c1r4:IsoBksl RCtl:_',
  fn: 'Back:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 A:_ S:_',
} satisfies KeyboardVariant
