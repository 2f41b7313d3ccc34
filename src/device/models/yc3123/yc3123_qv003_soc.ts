/*
 * Adds 14,0,6 on 5, which the base leaves out of fn.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qv270_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: '5:14,0,6',
} satisfies KeyboardVariant
