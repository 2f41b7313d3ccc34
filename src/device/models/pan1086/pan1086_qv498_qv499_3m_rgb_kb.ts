import type { KeyboardVariant } from '../model'
import like from './pan1086_qv013_qv755_3m'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'c16r0:@E2 c12r3:Hash c1r4:IsoBksl',
  fn: `
    F3:LWin+Tab F5:@194 F6:@221 Pause:_ @E2:10,14 1:_ 2:_ 3:_ 4:_ 5:_ Minus:13,5,1,2 Equal:13,5,1 Back:_ Ins:_ Home:_
    PgUp:_ Tab:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 I:_ O:_ P:_ Bksl:10,9 Del:19,2 End:_ PgDn:_ A:_ S:_ J:_
    L:_ Hash:10,9
  `,
  mac: 'F3:LCtl+Up+_ F4:F11 F5:LWin+LSh+C',
} satisfies KeyboardVariant
