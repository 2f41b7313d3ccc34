import type { KeyboardVariant } from '../model'
import { steadyColours } from '../own-values'
import like from '../kv5088/kv5088_0005_qj050_qj051_qv155_v2_3m_8k_8k'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { sideLightColours: steadyColours },
  like,
  keys: 'c0r0:Esc c1r0:F1 c2r0:F2 c3r0:F3 c4r0:F4 c5r0:F5 c6r0:F6 Esc:Grave 7:_ Y:_ H:_ N:_ Fn:_ LAlt:Fn c3r5:LAlt',
  fn: `
    c7r0:@B6 c8r0:@CD c9r0:@B5 c10r0:@E2 c11r0:@EA c12r0:@E9 c13r0:10,12 c14r0:13,8 Grave:_ 1:_ 2:_ 3:_ 4:_ 5:_ 6:_
    c7r1:_ c14r1:13,1 Q:_ W:_ E:_ R:13,3,1 T:13,3,2 c6r2:_ c7r2:Pause c8r2:Home c9r2:End c14r2:13,5,1 c14r3:13,8,1,1 Z:_
    c8r4:Menu c13r4:13,2,1 c14r4:13,8,1,2 LCtl:_ Fn:10,3 c12r5:13,3,1 c13r5:13,2,2 c14r5:13,3,2
  `,
  mac: 'F1:F1 F2:F2 F3:F3 F4:F4 F5:F5 F6:F6',
} satisfies KeyboardVariant
