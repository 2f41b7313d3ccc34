/*
 * Replaces the inherited Fn entries of 1 to 6 and clears Back, which held 19,0.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj035_qj049_01_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: '1:@70 2:@6F 3:LWin+Tab 4:LWin+E 5:13,2,2 6:13,2,1 Back:_',
} satisfies KeyboardVariant
