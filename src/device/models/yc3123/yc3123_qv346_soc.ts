/*
 * Adapts a kv5088 layout by listing an fn code for nearly every key, with 0,0,3 on those that get
 * no other.
 */
import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj001_qv143_3m_8k'

/**
 * Keys without a name are listed by place, as c18r0. To give a key a new fn code, replace its
 * entry, since one such as Q:0,0,3 already stands. RAlt differs in being _, and RCtl gives Menu.
 * mac has no entry for F3, F7 or F9.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: `
    Esc:0,0,3 F1:0,0,3 F2:0,0,3 F3:0,0,3 F4:0,0,3 F5:0,0,3 F6:0,0,3 F7:0,0,3 F8:0,0,3 F9:@CD F10:@B7 F11:@B6 F12:@B5
    Del:10,2 Home:13,1 End:13,5,1 PgUp:10,9 PgDn:0,0,3 c18r0:0,0,3 c19r0:0,0,3 c20r0:0,0,3 Grave:0,0,3 1:14,0 2:14,0,1
    3:14,0,2 4:14,0,3 5:14,0,5 6:0,0,3 7:0,0,3 8:0,0,3 9:10,5 0:10,5,1 Minus:13,8 Equal:13,8,3 Back:10,8 NumLk:0,0,3
    NDiv:0,0,3 NMul:0,0,3 NSub:0,0,3 c18r1:0,0,3 c19r1:0,0,3 c20r1:0,0,3 Tab:0,0,3 Q:0,0,3 W:0,0,3 E:0,0,3 R:0,0,3
    T:0,0,3 Y:0,0,3 U:0,0,3 I:0,0,3 O:Ins P:PrSc LBr:ScLk RBr:Pause Bksl:0,0,3 N7:0,0,3 N8:0,0,3 N9:0,0,3 NAdd:0,0,3
    c18r2:0,0,3 c19r2:0,0,3 c20r2:0,0,3 Caps:0,0,3 A:0,0,3 S:0,0,3 D:0,0,3 F:0,0,3 G:0,0,3 H:0,0,3 J:0,0,3 K:0,0,3
    L:0,0,3 Semi:0,0,3 Quote:0,0,3 c12r3:0,0,3 N4:0,0,3 N5:0,0,3 N6:0,0,3 c17r3:0,0,3 c18r3:0,0,3 c19r3:0,0,3
    c20r3:0,0,3 c1r4:0,0,3 Z:0,0,3 X:0,0,3 C:0,0,3 V:0,0,3 B:0,0,3 N:0,0,3 M:0,0,3 Comma:0,0,3 Dot:0,0,3 Slash:0,0,3
    N1:0,0,3 N2:0,0,3 N3:0,0,3 c17r4:0,0,3 c18r4:0,0,3 c19r4:0,0,3 c20r4:0,0,3 c3r5:0,0,3 c4r5:0,0,3 c5r5:0,0,3
    Space:0,0,3 c7r5:0,0,3 c8r5:0,0,3 RAlt:_ Fn:0,0,3 RCtl:Menu N0:0,0,3 NDot:0,0,3 c18r5:0,0,3 c19r5:0,0,3 c20r5:0,0,3
  `,
  mac: 'F1:@70 F2:@6F F4:@2A0 F5:F5 F6:F6 F8:@CD F10:@E2 F11:@EA F12:@E9',
} satisfies KeyboardVariant
