/*
 * Puts 10,12 where the imported layout has 19,3, and sets MAXSPEED to 4.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qj002_qv065_qv066_085_rgb_3m'

export default {
  family: 'CommonKbYc500',
  own: { MAXSPEED: 4 },
  like,
  keys: '19,3:10,12',
  fn: 'Back:10,8',
} satisfies KeyboardVariant
