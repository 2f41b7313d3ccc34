import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_qj023_qv170_d_3m_8k_1k'

export default {
  family: 'WangBaResetKeyboardProtocol',
  like,
  keys: 'Ins:PrSc NumLk:ScLk c16r0:Ins 19,1:@EA @EA:_ NDiv:NumLk c16r1:NDiv 19,1,1:@E9 @E9:_ 19,1,3:_ c9r5:RAlt',
  fn: `
    F1:@194 F2:@192 F3:LWin+Tab F4:LWin+E F5:@18A F6:@183 F8:@B5 F9:@CD Del:13,1 Grave:10,5,3 1:_ 2:_ 3:_ 4:_ Back:_
    Home:13,5,1 T:10,12 RBr:_ Bksl:_ @E2:_ c20r2:_ A:_ S:_ Enter:_ Z:13,8 X:13,8,3 C:13,8,1 V:13,8,2
  `,
  mac: 'F1:@70 F2:@6F F3:@2A0 F4:@29F F5:F5 F6:F6 F8:@CD F9:@B5',
} satisfies KeyboardVariant
