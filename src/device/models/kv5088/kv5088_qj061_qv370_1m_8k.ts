import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj053_qv665_3m_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    Del:PrSc PgUp:Del PgDn:Home c16r0:PgUp @CD:NAdd @EA:@E9 NMul:PgDn NSub:N3 @E9:@EA c13r2:Bksl N9:NMul NAdd:NDot
    c18r2:@E2 Enter:_ Bksl:Enter N6:NSub c17r3:NEnt N3:N9 RAlt:_ Fn:RAlt RCtl:Fn NDot:N6 NEnt:_
  `,
  fn: 'PrSc:13,1 Del:_ Home:_ PgUp:10,12 1:_ 2:_ 3:_ 4:_ Minus:13,5 Back:_ PgDn:13,5,1 A:10,5 S:10,5,1',
  mac: 'F3:LCtl+Up 5:F5',
} satisfies KeyboardVariant
