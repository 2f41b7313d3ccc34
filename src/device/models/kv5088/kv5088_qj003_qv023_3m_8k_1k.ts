import type { KeyboardVariant } from '../model'
import like from '../pan1086/pan1086_qv539_soc'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c14r0:PrSc c15r0:ScLk @E2:Pause @EA:_ @E9:_ 19,1:_ c12r3:Hash 19,1,1:_ c1r4:IsoBksl',
  fn: `
    F3:@192 F4:@223 F5:@183 F6:@B6 F7:@B5 F9:@B7 Pause:_ Minus:13,3,1 Equal:13,3,2 Ins:_ Home:13,8 PgUp:13,1 Q:14,0
    W:14,0,1 E:14,0,2 R:14,0,5 T:_ Y:_ O:ScLk Bksl:13,1 Del:10,12 End:13,8,3 PgDn:13,5,1 Caps:_ A:10,5 S:10,5,1 Z:_ X:_
    LCtl:_ LAlt:_
  `,
} satisfies KeyboardVariant
