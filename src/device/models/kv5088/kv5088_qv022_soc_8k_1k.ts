/*
 * Sets Fn actions for A, S and LCtl on the like table and puts '_' on LWin for mac.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_kerrowen_qv567_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'A:10,5,1 S:10,5 LCtl:10,13',
  mac: 'LWin:_',
} satisfies KeyboardVariant
