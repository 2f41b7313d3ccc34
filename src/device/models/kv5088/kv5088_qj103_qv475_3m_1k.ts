/*
 * Adds 14,0 codes on Q, W, E and R to the like table and maps 13,3,1 and 13,3,2 to themselves.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv620_dm_hall_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: '13,3,1:13,3,1 13,3,2:13,3,2 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5',
} satisfies KeyboardVariant
