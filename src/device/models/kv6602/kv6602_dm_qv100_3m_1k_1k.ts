import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj039_qv126_3m_1k'

export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'c13r0:@CD PrSc:Home Home:PrSc End:ScLk c17r0:Pause @E9:@CD @E2:@E9 c18r3:NEnt NEnt:_',
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 Home:_ PrSc:_ ScLk:_ @EA:_ 1:_ 2:_ Minus:_ Equal:_ Del:_ @CD#2:_ Q:_
    W:_ E:_ R:_ T:_ LBr:13,8 RBr:13,8,3 Bksl:19,1,1 PgUp:13,1 @E9:_ c20r2:@E2 A:_ S:_ PgDn:13,5,1 Z:14,0 X:14,0,1
    C:14,0,2 V:14,0,5 Slash:13,8,3 LCtl:_ Space:13,16,1 Left:13,3,1 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F5:0,0,3 F6:0,0,3',
} satisfies KeyboardVariant
