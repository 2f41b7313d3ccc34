import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qv143_3m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:PrSc End:ScLk PgUp:Pause PgDn:_ c18r0:@EA c18r1:@E9 NAdd:_ c18r2:@E2 c17r3:NAdd c17r4:NEnt NEnt:_',
  fn: `
    F1:@223 F2:@221 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:10,13 PrSc:10,12 ScLk:_ Pause:_
    c17r0:_ Back:_ Tab:_ Q:_ W:10,10 E:_ R:_ RAlt:_ RCtl:LWin+LSh+F23
  `,
  mac: 'F3:0,0,3 F4:@183 F5:@B6 F6:@B5 F7:@CD F9:@E2 RCtl:18,0,227,44',
} satisfies KeyboardVariant
