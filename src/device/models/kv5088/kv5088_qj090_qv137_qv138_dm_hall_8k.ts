import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj004_qv085_3m_1k_soc'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c13r0:18,0',
  fn: `
    F4:@B6 F5:@CD F6:@B5 F7:LWin+E F8:@18A F9:@223 Grave:_ 1:_ 2:_ 3:_ 4:_ 5:_ Back:_ Ins:_ Home:13,1 PgUp:13,3,2
    Del:10,12 End:13,5,1 PgDn:13,3,1 Z:_ X:_ C:_ V:_ M:10,5,3 RSh:_ RCtl:_ Left:13,5,0,2 Right:13,5,0,1
  `,
  mac: 'F3:LCtl+Up F4:@B6 F5:@CD F6:@B5 F7:@2A0 F8:13,2,2 F9:13,2,1 M:10,5',
} satisfies KeyboardVariant
