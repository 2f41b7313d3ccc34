import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj004_qv085_3m_1k_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'c13r0:F13',
  fn: `
    F1:@194 F2:@18A F3:@223 F4:@221 F5:@227 F6:@183 F13:LAlt+PrSc Grave:_ 1:_ 2:_ 3:_ 4:_ 5:_ Ins:_ Home:13,5,1
    PgUp:13,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 Del:_ PgDn:13,8,3 A:10,5 S:10,5,1 Z:_ X:_ C:_ V:_ RSh:_ RCtl:_
  `,
  mac: 'F1:@70 F2:@6F F4:@221 F5:18,0,227,44 F6:RWin+LSh+4 F13:_',
} satisfies KeyboardVariant
