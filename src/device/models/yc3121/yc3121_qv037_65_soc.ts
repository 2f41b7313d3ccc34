import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj003_1m_8k_kv1049es'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'c14r0:13,2,1 Ins:10,14 Del:13,2,2 PgUp:Del PgDn:PgUp LWin:_ LAlt:LWin c3r5:LAlt c4r5:@EA c5r5:@E9',
  fn: `
    Q:_ W:10,10 E:@183 R:@EA T:@E9 Y:@E2 U:@B6 I:@CD O:@B5 P:@18A LBr:@223 RBr:@192 Bksl:13,1 13,2,2:_ A:14,0 S:14,0,1
    D:14,0,2 F:14,0,5 G:14,0,6 Enter:13,5,1 Del:End Z:13,8,1 X:13,8,2 C:@192 Dot:13,3,1 Slash:13,3,2 PgUp:PrSc LCtl:13,8
    c1r5:_ LWin:10,3 LAlt:13,8,3 Space:_ RCtl:10,12 Left:13,5,0,2 Right:13,5,0,1
  `,
} satisfies KeyboardVariant
