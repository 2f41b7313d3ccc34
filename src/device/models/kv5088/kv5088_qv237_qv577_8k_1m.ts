/*
 * Changes one thing in the like table: LWin is '_' for mac.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv310_dm_8k_hall'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  mac: 'LWin:_',
} satisfies KeyboardVariant
