import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj013_qv142_1m_8k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'Ins:ScLk Home:Pause Del:PgUp Hash:_ End:PgDn IsoBksl:_ PgUp:End PgDn:Del',
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 PrSc:Ins ScLk:Home 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,9
    Pause:_ Tab:10,24 Bksl:13,1 Enter:13,5,1 Z:_ X:_ C:_ V:_ B:_ N:_ M:_ End:_ LCtl:_ Space:10,25 RCtl:10,8
  `,
  mac: 'F1:@70 F2:@6F F5:10,26 F6:LWin+Space LWin:_',
} satisfies KeyboardVariant
