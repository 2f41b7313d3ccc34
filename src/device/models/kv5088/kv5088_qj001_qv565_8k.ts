/*
 * Swaps two coded keys, which works because both left sides name the base's keys, not the results.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv620_dm_hall_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '13,2,2:13,2,1 13,2,1:13,2,2',
  fn: '13,3,1:13,3,1 13,3,2:13,3,2',
  mac: 'LWin:_',
} satisfies KeyboardVariant
