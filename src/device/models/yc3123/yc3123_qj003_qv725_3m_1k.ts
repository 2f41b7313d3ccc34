import type { KeyboardVariant } from '../model'
import like from '../kv6609/kv6609_qj044_qv664_8k_8k_3m'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'c12r3:Hash c1r4:IsoBksl',
  fn: `
    F1:@194 F2:@223 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A 1:14,0 2:14,0,1 3:14,0,2
    4:14,0,5 5:14,0,6 Minus:13,3,1 Equal:13,3,2 Back:10,8 Ins:13,1 Home:13,8 PgUp:13,8,2,1 Tab:_ Q:_ W:_ E:_ R:_
    LBr:13,8,1,2 RBr:13,8,1,1 Bksl:_ Del:10,12 End:13,8,3 PgDn:13,8,2,2 A:10,5 S:10,5,1 C:13,6,2 RSh:13,2,1 Space:10,4
    c9r5:13,6,128 RAlt:_ RCtl:13,2,2 Left:13,5,1,1 Right:13,5,1,2
  `,
  mac: 'c1r0:_ F1:@70 F2:@6F F3:LCtl+Up+_ F4:@194 F5:10,24 F6:LWin+LSh+4 F8:@CD F10:@E2 F11:@EA F12:@E9 LWin:10,3',
} satisfies KeyboardVariant
