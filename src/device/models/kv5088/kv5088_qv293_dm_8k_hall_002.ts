/*
 * Sets c14r1 to Home in the like table and LWin to '_' for mac.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv620_dm_hall_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c14r1:Home',
  mac: 'LWin:_',
} satisfies KeyboardVariant
