import type { KeyboardVariant } from '../model'
import like from './kv6602_qj004_qv085_qv086_3m_1k_1k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: `
    c17r0:@192 c18r0:@E2 c19r0:@EA c17r1:NumLk c18r1:NDiv c19r1:@E9 c17r2:NMul c18r2:NSub c19r2:NAdd c14r3:N4 c15r3:N5
    c16r3:N6 c17r3:N7 c18r3:N8 c19r3:N9 c17r4:N1 c18r4:N2 c19r4:N3 c17r5:N0 c18r5:NDot c19r5:NEnt
  `,
  fn: 'L:13,8,1 Semi:13,8,2 Quote:13,8,3 Enter:13,8 Slash:13,5 RAlt:_',
  mac: 'Esc:10,13',
} satisfies KeyboardVariant
