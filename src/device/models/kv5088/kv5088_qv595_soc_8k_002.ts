import type { KeyboardVariant } from '../model'
import like from './kv5088_qv451_dm_8k_002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:_ Del:_ PgUp:_ Up:_ PgDn:_ RAlt:_ Fn:RAlt RCtl:Fn Left:Menu Down:RCtl Right:_',
  fn: `
    Esc:Grave 4:@194 5:@18A 6:@223 Back:10,12 Tab:_ Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 LBr:13,2,2 RBr:13,2,1 Bksl:13,1
    A:_ Semi:13,3,1 Quote:13,3,2 Enter:13,5,1 X:_ C:_ M:10,5,3 c13r4:_ Space:10,2 Menu:_ RCtl:10,8 c14r5:_
  `,
} satisfies KeyboardVariant
