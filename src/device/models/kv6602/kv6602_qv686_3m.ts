/*
 * Describes a 21-key pad as three rows of seven; mac names places c8r0 to c13r0, past the seven
 * columns listed.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc @192 Back Fn N7 N8 N9
    NumLk NDiv NMul NSub N4 N5 N6
    NAdd N1 N2 N3 NEnt N0 NDot
  `,
  fn: `
    Esc:10,12 @192:13,1 Back:13,5,1 NumLk:13,2,2 NDiv:13,2,1 NMul:13,3,1 NSub:13,3,2 N4:14,0,5 N5:10,5 N6:10,5,1
    N1:14,0 N2:14,0,1 N3:14,0,2 NDot:10,2
  `,
  mac: 'c8r0:@B6 c9r0:@CD c10r0:@B5 c11r0:@E2 c12r0:@EA c13r0:@E9',
} satisfies KeyboardModel
