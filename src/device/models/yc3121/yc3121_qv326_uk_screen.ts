import type { KeyboardVariant } from '../model'
import like from './yc3121_qj004_qv095_1m_1k_v300'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Bksl:_ Del:PgUp c12r3:Hash PgUp:Del c1r4:IsoBksl c15r4:@EA c5r5:19,3 c8r5:RAlt RAlt:Fn Fn:Menu c15r5:@E9',
  fn: `
    F3:LWin+Tab F4:LWin+E PrSc:LCtl+Space+_ ScLk:_ Grave:_ Back:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Y:Pause U:Home
    I:_ PgUp:10,12 A:10,5 Del:13,5,1 Z:8,0,4 X:8,0,4,1 C:8,0,4,2 M:10,5,1 PgDn:_ LCtl:19,3,1 Space:_
  `,
  mac: 'F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 LWin:10,3',
} satisfies KeyboardVariant
