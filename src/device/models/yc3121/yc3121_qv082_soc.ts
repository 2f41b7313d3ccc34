import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj003_1m_8k_kv1049es'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Ins:Grave Bksl:Hash c1r4:IsoBksl LWin:_ LAlt:LWin c3r5:LAlt',
  fn: `
    Esc:_ Back:10,2 Q:_ W:10,10 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 U:14,0,6 I:Ins P:PrSc LBr:13,3,1 RBr:13,3,2 Del:13,1
    A:_ S:_ L:10,12 Enter:13,5,1 PgUp:Home C:@192 M:@E2 Comma:@EA Dot:@E9 PgDn:End c1r5:_ LWin:10,3 Space:10,8
    RAlt:10,11 RCtl:10,23 Left:13,5,0,2 Right:13,5,0,1
  `,
  mac: `
    c0r0:10,2 c2r0:@70 c3r0:@6F c4r0:LWin+D c5r0:LWin+Tab c6r0:LWin+Dot c7r0:PrSc c8r0:@B6 c9r0:@CD c10r0:@B5 c11r0:@E2
    c12r0:@EA c13r0:@E9 c16r0:19,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:_ 6:_ 7:_ 8:_ 9:_ 0:_ Minus:_ Equal:_ Back:10,8
    W:_ E:_ R:_ T:_ Y:_ U:_ I:_ P:_ LBr:_ RBr:10,12 Hash:13,1 Del:_ L:_ PgUp:_ C:_ M:_ Comma:_ Dot:_ PgDn:_ Space:_
    RAlt:_ RCtl:_ Left:13,3,1 Right:13,3,2
  `,
} satisfies KeyboardVariant
