/*
 * Uses the like table unchanged, under the MagneticKeyboardProtocol family.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj067_qv286_dm_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
} satisfies KeyboardVariant
