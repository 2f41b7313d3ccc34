/*
 * Keeps the keys of the like table and changes six Fn pairs, among them Home, which gives End.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_kerrowen_qv567_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Home:End Del:_ A:10,5,1 Z:10,5 X:10,9 LCtl:10,13',
} satisfies KeyboardVariant
