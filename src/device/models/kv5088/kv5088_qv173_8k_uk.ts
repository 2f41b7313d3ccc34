/*
 * Adds the two ISO keys to the like table, Hash at c12r3 and IsoBksl at c1r4.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv157_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c12r3:Hash c1r4:IsoBksl',
} satisfies KeyboardVariant
