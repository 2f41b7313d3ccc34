import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj004_qv085_3m_1k_soc'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c13r0:PrSc PrSc:_ ScLk:@CD Pause:@E2 c17r0:Left c17r1:Right c17r2:@EA c17r3:@E9 LWin:_ LAlt:LWin c3r5:LAlt',
  fn: `
    F1:_ F2:_ F3:_ F4:_ F5:_ F6:10,36 PrSc:10,32 Grave:_ 4:_ 5:_ Minus:13,3,1 Equal:13,3,2 Back:_ Ins:_ Home:ScLk
    PgUp:Pause Q:10,5,1 W:10,5 Bksl:@192 Del:13,1 S:10,12 F:14,0,5 H:10,24 L:10,25 Z:_ X:_ C:_ V:_ N:10,34 M:10,35 RSh:_
    c13r4:13,2,1 c1r5:_ LWin:10,3 Space:10,8 RCtl:13,2,2 Left:13,5 Right:13,5,1
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F5:@221 F6:10,36 LWin:_',
} satisfies KeyboardVariant
