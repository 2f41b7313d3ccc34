/*
 * Shifts N4 to N6 and N1 to N3 one key along on a pan1086 layout, starting from column 16.
 */
import type { KeyboardVariant } from '../model'
import like from '../pan1086/pan1086_qv013_qv755_3m'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: `
    c16r0:@E2 c17r0:@EA NSub:@E9 NAdd:@192 @EA:_ @E9:_ 19,1:_ c16r3:N4 N4:N5 N5:N6 N6:NSub 19,1,1:_ c16r4:N1 N1:N2
    N2:N3 N3:NAdd
  `,
  fn: 'End:10,28',
} satisfies KeyboardVariant
