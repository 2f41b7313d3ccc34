/*
 * Makes Home an Ins key and clears Fn bindings on 1 to 4 and RCtl.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv217_us_3m_32k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Ins',
  fn: '1:_ 2:_ 3:_ 4:_ RCtl:_',
  mac: 'F5:_ F6:_',
} satisfies KeyboardVariant
