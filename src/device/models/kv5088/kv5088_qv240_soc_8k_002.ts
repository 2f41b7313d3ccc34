/*
 * Takes keys and layers from the like table and states just the family itself.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv240_soc_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
