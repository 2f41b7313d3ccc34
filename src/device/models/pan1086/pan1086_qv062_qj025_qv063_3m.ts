/*
 * Fn moves to the old RAlt place, slot 65, and RCtl follows at 71.
 */
import type { KeyboardVariant } from '../model'
import like from './pan1086_qv062_qj096_3m'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'RAlt:Fn Fn:RCtl',
  fn: 'Z:8,0,4 X:8,0,4,1 C:8,0,4,2',
} satisfies KeyboardVariant
