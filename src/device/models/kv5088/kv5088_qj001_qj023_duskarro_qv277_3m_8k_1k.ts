/*
 * Makes Home an Ins key with Home under Fn, then adds Fn bindings on Q to R, A, S and RAlt.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qj015_qv031_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Ins',
  fn: 'Ins:Home Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Del:_ A:10,5 S:10,5,1 RAlt:10,8',
} satisfies KeyboardVariant
