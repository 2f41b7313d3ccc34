import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv038_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    Esc:_ Back:10,8 Home:Ins W:10,10 Y:_ U:PrSc I:ScLk O:Pause P:10,5,3 LBr:13,5 RBr:13,5,1 Bksl:10,12 Del:End H:@CD
    J:@B6 K:@B5 L:@E2 Semi:@EA Quote:@E9 PgUp:_ Z:14,0 X:14,0,1 C:14,0,2 V:14,0,5 B:14,0,6 N:LWin+Tab M:@194
    Comma:@18A Dot:@223 RSh:13,1 PgDn:_ Space:_
  `,
  mac: '3:LCtl+Up Y:_ U:PrSc I:ScLk LWin:10,3',
} satisfies KeyboardVariant
