/*
 * Describes a number pad with its own list of eight RGB colours.
 */
import type { KeyboardModel } from '../model'

/**
 * The rows follow the matrix rather than the look of the pad: N4 and N5 stand late in row 1, while
 * N6 opens row 2.
 */
export default {
  family: 'Pan1086KeyboardProtocol',
  own: { NORMAL: 0, COMMONCOLOR: [0xffffff, 0x00ffff, 0xff5000, 0xff505a, 0x00ff00, 0x0000ff, 0xff00ff, 0xffff00] },
  rows: `
    _ _ _ _ _ _ _ _ _ @E2 @E9 @EA
    NumLk NDiv NMul NSub N7 N8 N9 NAdd N4 N5 13,2,1 13,2,2
    N6 N1 N2 N3 NEnt N0 NDot
    _ _ C
    _ _ C
    _ _ C
  `,
  fn: 'N7:13,5,1 N8:10,9 NAdd:10,2 N4:14,0,5 N5:14,0,6 N6:13,1 N1:14,0 N2:14,0,1 N3:14,0,2 NDot:10,8',
  mac: '',
} satisfies KeyboardModel
