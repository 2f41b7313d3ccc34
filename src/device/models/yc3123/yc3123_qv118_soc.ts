import type { KeyboardVariant } from '../model'
import like from '../kv6602/kv6602_qj001_qv697_3m_1k_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'Home:PrSc @E9:@EA End:Home @EA:13,1,1 13,2,1:@E2 13,2,2:@E9 @E2:RAlt RAlt:Fn Fn:RCtl c15r5:13,1,2',
  fn: `
    F3:LWin+Tab F4:LWin+E F5:13,2,2 F6:13,2,1 F7:@B6 F9:@B5 Del:Ins 0:_ Minus:13,3,1 Equal:13,3,2 Back:10,9 PrSc:13,8
    Tab:_ LBr:13,8,2,1 RBr:13,8,2,2 Bksl:19,2 Home:End Enter:19,1,3 PgUp:13,8,0,1 RSh:13,5,1 Up:19,1,1 PgDn:13,8,0,2
    LAlt:_ RAlt:_ Left:13,8,1,2 Down:19,1 Right:13,8,1,1
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
