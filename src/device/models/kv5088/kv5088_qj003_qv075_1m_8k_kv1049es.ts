/*
 * Turns the right-hand keys into a number pad. Ins moves to c14r0 while its old place becomes
 * NumLk, as left-hand names mean the base's keys.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv569_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    c14r0:Ins @EA:PgUp c16r0:PgDn c18r0:@EA Ins:NumLk @E9:NDiv c16r1:NMul c17r1:NSub c18r1:@E9 End:N7 @E2:N8 c16r2:N9
    c18r2:@E2 PgUp:N4 c15r3:N5 c16r3:N6 c17r3:NAdd PgDn:N1 c15r4:N2 c16r4:N3 c17r4:NEnt c15r5:N0 c16r5:NDot
  `,
} satisfies KeyboardVariant
