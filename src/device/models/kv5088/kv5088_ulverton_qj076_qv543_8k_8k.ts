import type { KeyboardVariant } from '../model'
import like from '../pan1086/pan1086_qv539_soc'

export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: 'c14r0:PrSc c15r0:ScLk @E2:Pause @EA:_ @E9:_ 19,1:_ c12r3:Hash 19,1,1:_ c1r4:IsoBksl',
  fn: `
    Esc:_ F1:@194 F2:@18A F3:@221 F4:@223 F5:@183 F6:@CD F8:@B5 F9:8,0,4 F10:8,0,4,1 F11:F11 F12:F12 Pause:_ Grave:10,2
    Minus:13,3,1 Equal:13,3,2 Back:_ Ins:13,1,7 Home:13,1,4 PgUp:13,1,5 Q:_ W:10,10 Y:14,0,5 U:14,0,6 I:Ins Bksl:13,5,1
    Del:13,1,8 End:13,1,6 PgDn:13,1,9 Caps:_ L:10,12 Z:_ X:_ C:@192 M:@E2 Comma:@EA Dot:@E9 LCtl:_ LAlt:_ Space:10,8
    RAlt:10,11 RCtl:10,23 Left:13,5,0,2 Right:_
  `,
} satisfies KeyboardVariant
