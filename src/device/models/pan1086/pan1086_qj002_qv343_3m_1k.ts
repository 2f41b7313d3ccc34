/*
 * Names in keys mean the base layout, so PgDn:PgUp changes the old PgDn slot.
 */
import type { KeyboardVariant } from '../model'
import like from './pan1086_qj002_qv343_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'PgUp:End PgDn:PgUp c14r4:PgDn',
  fn: 'Back:10,8 L:_ Space:10,9',
  mac: '',
} satisfies KeyboardVariant
