import type { KeyboardModel } from '../model'

export default {
  family: 'CommonKbYc500',
  rows: `
    Esc Tab Fn Back NumLk NDiv NMul @E9
    NSub N7 N8 N9 NAdd N4 N5 @EA
    N6 N1 N2 N3 NEnt N0 NDot
  `,
  fn: `
    Esc:10,2 Back:10,9 NDiv:13,3,1 NMul:13,3,2 NSub:13,2,2 N7:13,5,1 N8:@192 NAdd:13,2,1 N4:14,0,5 N5:14,0,6 N6:13,1
    N1:14,0 N2:14,0,1 N3:14,0,2 N0:8,0,3 NDot:10,8
  `,
  mac: 'N8:_',
} satisfies KeyboardModel
