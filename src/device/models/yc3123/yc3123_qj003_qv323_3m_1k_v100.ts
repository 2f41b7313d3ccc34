import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qj004_qv492_3m_soc_rgb_v100'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: '@E2:_ @E9:@EA @EA:@E2 c15r2:10,24 c15r3:@E9 IsoBksl:_ c1r5:LWin LWin:LAlt LAlt:_ c11r5:RCtl',
  fn: `
    Esc:10,2 4:14,0,5 Minus:13,3,1 Equal:13,3,2 Back:10,9 Ins:_ I:_ O:_ P:_ Bksl:13,1 Del:_ A:10,5 S:10,5,1 PgUp:_ Z:_
    X:_ C:_ V:_ M:_ RSh:_ PgDn:_ LWin:10,3 LAlt:_ RAlt:10,8 Left:13,5 Right:13,5,1
  `,
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
