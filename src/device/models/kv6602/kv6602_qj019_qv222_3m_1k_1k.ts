/*
 * Gives a number pad's layout and its fn layer.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Back Fn NMul N7 N8 N9 Esc @EA 13,2,2
    NumLk NDiv NSub N4 N5 N6 _ @E9 13,2,1
    NAdd N1 N2 N3 NEnt N0 NDot
  `,
  fn: `
    Back:10,2 NMul:13,3,2 N7:13,5,1 N8:@192 Esc:10,14 NDiv:13,3,1 N4:14,0,5 N5:14,0,6 N6:13,1 N1:14,0 N2:14,0,1
    N3:14,0,2 NEnt:10,12 N0:8,0,3 NDot:10,8
  `,
  mac: 'N8:_',
} satisfies KeyboardModel
