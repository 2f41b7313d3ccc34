/*
 * Rebinds F3, F4 and Space on Fn, and clears F5 and F6 on mac.
 */
import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj004_qv085_3m_1k_soc'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'F3:@192 F4:@194 Space:10,24',
  mac: 'F5:_ F6:_',
} satisfies KeyboardVariant
