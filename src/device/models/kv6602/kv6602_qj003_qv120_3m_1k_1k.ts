/*
 * Gives the layout and fn layer of a number pad with its own palette.
 */
import type { KeyboardModel } from '../model'
import { orangePalette } from '../own-values'

/**
 * The N7 row stops at three keys, so NAdd is c3r3, not c3r2.
 */
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { DAZZLE: 8, NORMAL: 7, COMMONCOLOR: orangePalette },
  rows: `
    Esc Fn @192 End
    NumLk NDiv NMul NSub
    N7 N8 N9
    N4 N5 N6 NAdd
    N1 N2 N3 NEnt
    N0 NDot
  `,
  fn: `
    NumLk:10,2 NDiv:13,1 NMul:13,5,1 NSub:13,2,2 N8:13,3,2 N9:13,3,1 NAdd:13,2,1 N1:14,0 N2:14,0,1 N3:14,0,2
    NEnt:10,12
  `,
} satisfies KeyboardModel
