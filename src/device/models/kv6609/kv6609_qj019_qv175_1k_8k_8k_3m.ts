/*
 * Lays out a number pad; in its last row the underscore keeps NDot in column 2, under N3.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Back Fn _ Esc @EA 13,2,2
    NumLk NDiv NMul NSub @E9 13,2,1
    N7 N8 N9
    N4 N5 N6 NAdd
    N1 N2 N3 NEnt
    N0 _ NDot
  `,
  fn: 'Back:10,2 N8:@192 N4:14,0,5 N5:14,0,6 N1:14,0 N2:14,0,1 N3:14,0,2 N0:8,0,3 NDot:10,8',
  mac: 'N8:_',
} satisfies KeyboardModel
