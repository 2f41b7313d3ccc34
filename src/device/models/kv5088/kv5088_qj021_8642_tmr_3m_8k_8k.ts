/*
 * Swaps Del and Ins, clears the base's three coded places, and lets F5 and F6 be themselves on a
 * Mac.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv344_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:Ins @EA:_ Ins:Del @E9:_ @E2:_',
  fn: 'Esc:_ Del:10,33 RSh:10,24',
  mac: 'F3:@2A0 F4:@29F F5:F5 F6:F6 LWin:LAlt',
} satisfies KeyboardVariant
