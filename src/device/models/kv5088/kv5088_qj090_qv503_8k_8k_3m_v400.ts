import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv569_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:_ @EA:@E9 c16r0:13,2,2 @E9:@EA c16r1:13,2,1 End:Del',
  fn: `
    F1:_ F2:_ F3:_ F4:_ F5:_ F6:_ F7:_ F8:_ F9:_ F10:_ F11:_ F12:18,1,227,7 1:8,0,4,1 2:8,0,4,2 3:8,0,4,3 4:8,0,4,4
    5:8,0,4,5 6:8,0,4 7:14,0,5 8:14,0 9:14,0,1 0:14,0,2 Minus:10,8 Equal:10,13 Ins:Pause Tab:10,5,3 O:_ P:PrSc LBr:@70
    RBr:@6F Bksl:_ Del:ScLk Caps:10,24 A:_ S:_ L:13,3,1 Semi:13,3,2 Quote:10,12 PgUp:Home Z:13,8 X:13,8,3 N:13,8,1,1
    M:13,8,1,2 Comma:13,8,2,2 Dot:13,8,2,1 PgDn:End RCtl:Menu Left:13,1,2 Right:13,1,1
  `,
  mac: 'F4:18,0,227,44 F5:0,0,1 F6:0,0,1 LWin:10,3',
} satisfies KeyboardVariant
