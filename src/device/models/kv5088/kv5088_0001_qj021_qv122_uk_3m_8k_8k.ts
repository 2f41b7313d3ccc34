/*
 * Adapts the imported model by swapping Ins with Del and filling the gaps at c12r3 and c1r4. RCtl
 * itself sends 10,24.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_1m_8k_kv1049es'

export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@E9 Ins:Del c15r1:@EA Del:Ins c15r2:@CD c12r3:Hash c1r4:IsoBksl RCtl:10,24',
  fn: 'Back:_ Del:10,32 R:_ Y:14,0,5 LBr:_ RBr:_ Bksl:13,5,1 Ins:13,8 PgUp:10,33 X:10,34 PgDn:13,1 Space:10,8',
} satisfies KeyboardVariant
