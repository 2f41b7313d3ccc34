import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj039_qv126_3m_1k'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'PrSc:Del Home:_ End:_ c18r0:@E2 @EA:_ Del:Home @E2:@EA c19r3:19,1 c19r4:19,1,1 c15r5:N0 N0:NDot NDot:_',
  fn: `
    F5:@18A F6:@223 Del:13,1 c15r0:_ c16r0:_ @E2:19,3 c19r0:_ 1:_ 2:_ Minus:_ Equal:_ Home:13,5,1 @E9:_ Q:14,0,5 W:_
    E:14,0 R:14,0,1 T:14,0,2 Y:14,0,6 PgUp:10,9 @EA:_ A:_ S:_ Z:13,8,1 X:13,8,2 LCtl:13,8 LAlt:13,8,3 Left:13,3,1
    Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F5:13,2,2 F6:13,2,1 Home:13,5,1',
} satisfies KeyboardVariant
