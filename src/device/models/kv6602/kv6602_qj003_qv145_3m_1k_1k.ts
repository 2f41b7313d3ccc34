/*
 * Gives a number pad's layout, with matrix rows that run down the pad.
 */
import type { KeyboardModel } from '../model'

/**
 * Seven _ put the single entry of each of the last three rows in column 7.
 */
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Back NMul N9 N6 N3 @192 NEnt @EA 13,2,2
    Esc NDiv N8 N5 N2 NDot NAdd @E9 13,2,1
    Fn NumLk N7 N4 N1 N0 NSub @E2
    _ _ _ _ _ _ _ 13,2,2
    _ _ _ _ _ _ _ 13,2,1
    _ _ _ _ _ _ _ 13,1
  `,
  fn: `
    Back:10,2 N9:13,2,1 N6:10,9 N3:14,0,2 N8:13,2,2 N5:13,1 N2:14,0,1 NAdd:13,3,2 N7:13,5,1 N4:14,0,5 N1:14,0
    NSub:13,3,1
  `,
  mac: 'N3:_',
} satisfies KeyboardModel
