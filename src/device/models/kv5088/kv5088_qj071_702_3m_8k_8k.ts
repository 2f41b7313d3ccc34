import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_qv078_d_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '19,3,1:@EA @EA:19,0 19,3,2:@E9 @E9:_ 19,3,3:@E2 @E2:_ c16r3:10,24,0,1 c16r4:10,24,0,2 c16r5:10,24,0,3',
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 PrSc:13,6,128 ScLk:13,1 Pause:13,5,1 1:13,6 2:13,6,1 3:13,6,2 4:_
    Minus:13,8,1,2 Equal:13,8,1,1 Back:_ Ins:13,8,3 Home:13,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,6 P:14,0,5 Bksl:_ End:_
    Caps:_ A:10,5 S:10,5,1 Enter:10,8 PgUp:Pause X:_
  `,
  mac: 'F1:@70 F2:@6F F4:LWin+Space F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
