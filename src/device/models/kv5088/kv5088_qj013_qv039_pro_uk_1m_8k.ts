/*
 * Makes the base British: Bksl's old place, c13r2, loses its Fn entry, and Hash takes 13,1.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj013_qv039_pro_b_8k_1m'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl Menu:RCtl RCtl:Menu',
  fn: 'c13r2:_ Hash:13,1',
} satisfies KeyboardVariant
