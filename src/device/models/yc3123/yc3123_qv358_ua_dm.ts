/*
 * Puts 13,6 codes on K to Quote and blanks LSh, Z, X, C, V and LCtl.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qv750_us_dm'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: 'K:13,6 L:13,6,1 Semi:13,6,2 Quote:13,6,128 LSh:_ Z:_ X:_ C:_ V:_ B:Home PgDn:13,1,3,1 LCtl:_',
} satisfies KeyboardVariant
