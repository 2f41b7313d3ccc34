import type { KeyboardVariant } from '../model'
import like from './yc3121_qj029_qv079_uk_qv080_uk_3m_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: `
    @E2:Del @EA:Home c16r0:@E2 Del:NumLk @E9:NDiv c16r1:NMul Home:N7 c15r2:N8 c16r2:N9 PgUp:N4 c15r3:N5 c16r3:N6 PgDn:N1
    c15r4:N2 c16r4:N3 c17r4:@E9 c3r5:NEnt c4r5:NAdd c5r5:NSub c15r5:N0 c16r5:NDot c17r5:@EA
  `,
  fn: `
    Del:13,1 Home:13,5,1 NumLk:_ NDiv:13,5 NMul:10,12 LBr:End RBr:Ins Bksl:_ N7:_ K:PgUp L:PgDn Hash:13,6,128 N4:_ N1:_
  `,
} satisfies KeyboardVariant
