/*
 * Clears the inherited 19,0 on Back and adds Fn entries for three keys that had none.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj035_qj049_01_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Back:_ Semi:13,8 Quote:13,8,3 Enter:13,8,2',
  mac: '3:LCtl+Up 4:@2A0',
} satisfies KeyboardVariant
