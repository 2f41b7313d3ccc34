import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj001_qv143_3m_8k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'Del:@E2 Home:Del End:Ins c18r0:@E9 c18r1:@EA c12r3:Hash c17r4:NEnt NEnt:_',
  fn: `
    F3:LWin+Tab F4:LWin+D F6:@CD F7:@B6 F8:@B5 F9:@E2 F10:@EA F11:@E9 F12:LWin+Space @E2:_ Del:10,12 Ins:13,1 PgUp:19,4
    PgDn:19,2 Equal:10,8 Back:13,5,1 Tab:_ I:10,5,2 O:10,5,1 P:10,5 Bksl:_ LCtl:19,4,1 RAlt:_
  `,
  mac: 'F4:LWin+M F5:@183 F6:@CD F9:@E2 F12:LCtl+Space+_',
} satisfies KeyboardVariant
