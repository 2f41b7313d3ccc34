/*
 * Swaps Home with PgUp and moves Enter to Bksl's place; Hash takes c12r3 and Fn 13,1.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv225_kv1049es_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:PgUp Bksl:Enter PgUp:Home c12r3:Hash Enter:Del Del:_',
  fn: '5:14,0,6 Enter:10,12 Hash:13,1 Del:_',
} satisfies KeyboardVariant
