import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj004_qv227_1m_8k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'c14r0:13,1 @E9:_ c18r0:@EA Ins:Home @EA:_ c18r1:@E9 @E2:_ c18r2:@E2 c3r5:10,5,3',
  fn: `
    F3:LWin+Tab F4:LWin+E c13r0:_ Grave:_ 1:13,6 2:13,6,1 3:13,6,2 Home:19,2 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 I:_ O:_
    P:_ Del:10,9 L:10,25 PgUp:13,5,1 M:_ Slash:_ RSh:_ PgDn:13,1 Space:13,6,128 RCtl:13,6,64
  `,
  mac: 'F3:LCtl+Up+_ F5:@18A F6:@223',
} satisfies KeyboardVariant
