import type { KeyboardModel } from '../model'
import { steadyColours } from '../own-values'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { sideLightColours: steadyColours },
  rows: `
    Esc F1 F2 F3 F4 F5 F6
    Grave 1 2 3 4 5 6
    Tab Q W E R T
    Caps A S D F G
    LSh _ Z X C V B
    LCtl _ Fn LAlt _ _ Space
  `,
  fn: `
    c7r0:@B6 c8r0:@CD c9r0:@B5 c10r0:@E2 c11r0:@EA c12r0:@E9 c13r0:10,12 c14r0:13,8 c14r1:13,1 Tab:13,1 R:13,3,1
    T:13,3,2 c7r2:Pause c8r2:Home c9r2:End c14r2:13,5,1 A:10,5,1 S:10,5 F:13,2,2 G:13,2,1 c14r3:13,8,1,1 X:10,9 C:13,8
    V:13,5 B:13,5,1 c8r4:Menu c13r4:13,2,1 c14r4:13,8,1,2 Fn:10,3 Space:10,2 c12r5:13,3,1 c13r5:13,2,2 c14r5:13,3,2
  `,
  mac: 'F1:F1 F2:F2 F3:F3 F4:F4 F5:F5 F6:F6',
} satisfies KeyboardModel
