/*
 * Fits number pad keys into the right-hand columns of the imported layout.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3121_qj004_qv190_1m_1k_kv1049es'

/**
 * Ins moves from c14r1 to c14r0 and NumLk takes its old place, so fn sets 10,12 on Ins again and
 * clears it from NumLk.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: `
    c13r0:Del c14r0:Ins @EA:PgUp c16r0:PgDn Ins:NumLk @E9:NDiv c16r1:NMul c17r1:NSub Del:N7 @E2:N8 c16r2:N9 c17r2:NAdd
    PgUp:N4 c15r3:N5 c16r3:N6 PgDn:N1 c15r4:N2 c16r4:N3 c17r4:NEnt c15r5:N0 c16r5:NDot
  `,
  fn: 'Ins:10,12 NumLk:_',
} satisfies KeyboardVariant
