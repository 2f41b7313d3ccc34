import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc NumLk NDiv NMul NSub
    _ N7 N8 N9 NAdd
    Fn N4 N5 N6
    Back N1 N2 N3 NEnt
    _ N0 NDot 13,2,2 @EA
    _ _ _ 13,2,1 @E9
  `,
  fn: `
    NDiv:13,3,1 NMul:13,3,2 NSub:13,8 N7:13,5,1 N8:@192 NAdd:13,8,3 N4:14,0,5 N5:14,0,6 N6:13,1 Back:10,2 N1:14,0
    N2:14,0,1 N3:14,0,2 NEnt:10,12 N0:10,11 NDot:10,8
  `,
  mac: '',
} satisfies KeyboardModel
