/*
 * The Fn names follow the renamed keys, so Enter here means the cell inherited as Bksl.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj030_qv027_v6_us_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:Enter Enter:Hash c1r4:IsoBksl',
  fn: 'Enter:10,12 Hash:13,1',
} satisfies KeyboardVariant
