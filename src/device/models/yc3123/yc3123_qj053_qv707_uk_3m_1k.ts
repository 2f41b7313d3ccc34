import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj056_qv721_80_8k_8k_3m'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: '0,0,2:_ 0,0,3:13,1 c18r0:@EA c18r1:@E9 Bksl:_ c18r2:@E2 c12r3:Hash c1r4:IsoBksl c3r5:10,5,3',
  fn: `
    1:13,6 2:13,6,1 3:13,6,2 4:_ Home:19,2 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Del:10,9 A:_ S:_ L:10,25 PgUp:13,5,1
    Up:13,2,1 PgDn:13,1 Space:13,6,128 RCtl:13,6,64 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 LWin:10,3',
} satisfies KeyboardVariant
