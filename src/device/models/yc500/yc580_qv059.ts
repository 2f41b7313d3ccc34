import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qj029_qv079_uk_qv080_uk_3m_1k'

export default {
  family: 'CommonKbYc500',
  like,
  keys: '@E2:PrSc @EA:Pause Del:Home @E9:Del Home:PgUp PgUp:PgDn PgDn:End LWin:_ LAlt:LWin c3r5:LAlt Fn:RCtl RCtl:Fn',
  fn: `
    Esc:_ F1:@194 F2:@223 F3:@18A F4:@221 F5:@192 F6:@183 F7:@CD F8:@B6 F9:@B5 F10:@EA F11:@E9 F12:@E2 Back:10,8 Home:_
    Tab:_ Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 U:_ I:_ O:ScLk P:Ins LBr:_ RBr:_ Bksl:13,1 PgUp:_ Caps:_ A:10,5
    S:10,5,1 Semi:_ Quote:_ Enter:10,12 PgDn:_ Dot:_ Slash:13,5,1 RSh:10,2 End:_ c1r5:_ LWin:10,3 RAlt:Menu Fn:_
  `,
} satisfies KeyboardVariant
