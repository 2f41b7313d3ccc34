import type { KeyboardVariant } from '../model'
import like from './kv5088_qv451_dm_8k_002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:_ Del:_ PgUp:_ Up:_ PgDn:_ RAlt:_ Fn:RAlt RCtl:Fn Left:Menu Down:RCtl Right:_',
  fn: `
    Esc:Grave 3:@192 4:@194 5:@18A 6:@223 Back:_ Tab:10,24 Q:_ W:Up U:PrSc I:Ins O:Home P:PgUp Bksl:10,12 A:Left S:Down
    D:Right J:ScLk K:Del L:End Semi:PgDn LSh:10,10 Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 N:10,5 M:10,5,1 Comma:13,3
    Dot:13,2 Slash:13,5 RSh:13,5,1 c13r4:_ Menu:13,1,3,1 RCtl:13,1 c14r5:_
  `,
} satisfies KeyboardVariant
