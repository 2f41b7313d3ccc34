import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv449_1m_8k_kv1049es'

export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: 'Home:Del 8,0,3:Home Del:End LWin:_ LAlt:LWin c3r5:LAlt RAlt:_ Fn:RAlt RCtl:Fn',
  fn: `
    Esc:_ F3:LCtl+Up+_ F4:_ F5:F5 F6:F6 Home:13,1,4 Grave:10,2 Minus:13,3,1 Equal:13,3,2 Back:Del End:13,1,5 W:10,10
    E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 U:14,0,6 I:10,24 O:13,8 P:13,8,3 LBr:13,8,5 RBr:13,8,6 Bksl:13,5,1 PgUp:13,1,6
    L:10,12 PgDn:13,1,7 C:@192 M:@E2 Comma:@EA Dot:@E9 Space:10,8 RAlt:10,11 Left:13,5,0,2 Right:13,5,0,1
  `,
  mac: 'F3:LCtl+Up+_ F4:_ c1r5:10,3',
} satisfies KeyboardVariant
