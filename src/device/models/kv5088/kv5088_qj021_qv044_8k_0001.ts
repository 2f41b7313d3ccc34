/*
 * Uses the precision protocol family, swaps Ins and Del, and puts a code on RCtl in the key layer
 * itself.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_1m_8k_kv1049es'

export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@E9 Ins:Del c15r1:@EA Del:Ins c15r2:@CD RCtl:10,24',
  fn: 'R:_ Y:14,0,5 LBr:_ RBr:_ Ins:13,8 X:10,12 Space:_',
} satisfies KeyboardVariant
