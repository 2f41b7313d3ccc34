import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj013_qv142_1m_8k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'Ins:Pause c18r0:13,2,2 c18r1:13,2,1 Del:PgUp c18r2:@EA Hash:_ End:PgDn c18r3:@E9 IsoBksl:_ PgUp:End PgDn:Del',
  fn: `
    F1:@194 F2:@221 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@E9 F12:10,7 Pause:_ 1:14,0 2:14,0,1 3:14,0,2
    4:14,0,5 5:14,0,6 Back:10,8 Home:13,1 PgUp:13,5,1 Z:_ X:_ C:_ V:_ B:_ N:_ M:_ End:_ LCtl:_ Del:10,9
  `,
  mac: 'F1:@70 F2:@6F F4:LWin+D F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@E9 F12:@EA LWin:_',
} satisfies KeyboardVariant
