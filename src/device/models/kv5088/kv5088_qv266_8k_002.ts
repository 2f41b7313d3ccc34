/*
 * Puts Del, PgUp and PgDn where Home, Del and PgUp were and Fn in the place of RAlt, and sets 10,8
 * on RCtl.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv475_8k_1k_hall'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Del Del:PgUp PgUp:PgDn PgDn:_ RAlt:Fn Fn:RCtl',
  fn: 'Fn:_ RCtl:10,8',
  mac: '',
} satisfies KeyboardVariant
