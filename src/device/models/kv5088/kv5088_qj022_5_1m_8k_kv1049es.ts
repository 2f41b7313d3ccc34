/*
 * Describes a number pad whose rows 1 and 2 each hold one column of the pad, read downwards:
 * NumLk, N7, N4, N1, N0.
 */
import type { KeyboardModel } from '../model'

/**
 * Fn entries also name places that the rows leave empty, such as c7r1 for F7, so not every entry
 * belongs to a key listed above.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @E9 13,1
    Esc NumLk N7 N4 N1 N0 _ _ _ _ _ _ _ _ _ @EA 13,5,1
    Fn NDiv N8 N5 N2 NDot _ _ _ _ _ _ _ _ _ @CD
    NMul N9 N6 N3 NSub NAdd NEnt
    _
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ 10,12
  `,
  fn: `
    @E9:13,5,1 Esc:@192 NumLk:Equal N0:10,2 c7r1:F7 c8r1:F8 c9r1:F9 c10r1:F10 c11r1:F11 c12r1:F12 c13r1:Del @EA:13,1
    NDiv:LSh+4 c7r2:14,0,6 c8r2:Ins c10r2:PrSc c11r2:13,2,2 c12r2:13,2,1 c13r2:13,5,1 @CD:10,12 NMul:18,0 NSub:18,1
    NAdd:13,2,1 NEnt:13,2,2 c9r3:10,12 c10r3:13,3,1 c11r3:13,3,2 c13r3:13,1 c4r4:@192 c8r4:@E2 c9r4:@EA c10r4:@E9
    c11r4:13,5 c2r5:10,3 c10r5:10,11
  `,
  mac: `
    NumLk:@70 N7:@6F N4:LCtl+Up N1:18,0,227,44 N0:F5 c6r1:F6 c7r1:@B6 c8r1:@CD c9r1:@B5 c10r1:@E2 c11r1:@EA c12r1:@E9
    c2r5:_
  `,
} satisfies KeyboardModel
