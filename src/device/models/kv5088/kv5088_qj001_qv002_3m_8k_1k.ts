/*
 * Changes only Fn bindings of the imported model: Q to R, U and RAlt.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qv645_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 U:14,0,6 RAlt:10,8',
} satisfies KeyboardVariant
