import type { KeyboardModel } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Back NumLk NMul N7 N9 N4 N6 N2 N0 Esc @E9 @EA
    Fn NDiv NSub N8 NAdd N5 N1 N3 NDot NEnt 13,2,1 13,2,2
  `,
  fn: `
    Back:10,2 NMul:13,3,2 N7:13,5,1 N4:14,0,5 N6:13,1 N2:14,0,1 N0:8,0,3 Esc:18,0 NDiv:13,3,1 N8:@192 N5:14,0,6
    N1:14,0 N3:14,0,2 NDot:10,8 NEnt:10,9
  `,
  mac: 'N8:_',
} satisfies KeyboardModel
