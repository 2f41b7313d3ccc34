import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj039_qv126_3m_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'c13r0:Del PrSc:Home Home:End End:_ @EA:_ Del:_ @E9:_ PgUp:_ @E2:_ PgDn:_ c18r3:NEnt NEnt:_ Fn:RCtl c11r5:Fn',
  fn: `
    F1:@183 F2:@70 F3:@6F F4:@E2 F5:@B7 F6:@B6 F7:@CD F8:@B5 F9:@18A F10:@223 F11:@194 F12:@192 Home:_ End:_ c16r0:_
    c19r0:_ Grave:10,9 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Minus:_ Equal:_ c14r1:_ c19r1:_ Q:_ W:_ E:_ R:_ T:_ LBr:13,1
    RBr:13,5,1 c19r2:_ Semi:13,8 Quote:13,8,3 Z:19,1,1 X:19,1 C:19,1,3 LCtl:_ Space:10,8 Left:13,3,1 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F5:0,0,3 F6:0,0,3 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9',
} satisfies KeyboardVariant
