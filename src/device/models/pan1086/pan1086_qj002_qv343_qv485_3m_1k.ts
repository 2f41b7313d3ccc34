/*
 * Each key is looked up before any moves, so this chain overwrites nothing early.
 */
import type { KeyboardVariant } from '../model'
import like from './pan1086_qv349_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'Del:Ins PgUp:Del PgDn:PgUp c14r4:PgDn RAlt:Fn Fn:RCtl',
  fn: 'Back:10,8 Space:10,9',
} satisfies KeyboardVariant
