/*
 * Keeps the imported layout and sets Fn actions on F10, F11, F12 and LCtl.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qv518_qv519_soc'

export default {
  family: 'CommonKbYc500',
  like,
  fn: 'F10:8,0,4 F11:8,0,4,1 F12:8,0,4,2 LCtl:19,0',
} satisfies KeyboardVariant
