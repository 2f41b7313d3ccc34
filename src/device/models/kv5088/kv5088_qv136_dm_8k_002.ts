import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:_ Ins:_ c16r0:13,2,2 c16r1:13,2,1 PgUp:Del c16r2:10,12 PgDn:PgUp End:_',
  fn: `
    F1:F14 F2:F15 F4:@221 F5:18,227,224,22 F6:18,227,225,22 Grave:_ 1:_ 6:10,5 7:10,5,1 9:10,25 0:10,12 Minus:13,1,4
    Equal:13,1,5 Back:Del Home:End Q:_ W:_ Bksl:13,5,1 Del:Ins Caps:_ A:_ Enter:_ PgUp:PgDn X:_ Slash:13,8,3 Space:_
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up+_ F4:LWin+D F6:18,227,225,33 LWin:_',
} satisfies KeyboardVariant
