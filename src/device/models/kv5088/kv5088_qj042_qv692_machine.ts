import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qj036_qv508_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PrSc:Del ScLk:Fn Ins:@E2 Home:@EA End:@E9 Del:Ins Hash:_ NEnt:_ IsoBksl:_ c18r4:NEnt RAlt:_ Fn:RAlt',
  fn: `
    F3:LWin+Tab F4:LWin+E Del:_ @E2:_ Grave:_ 5:14,0,6 Minus:13,8,1,2 Equal:13,8,1,1 Back:10,12 Ins:PrSc W:10,5 O:_ P:_
    LBr:13,8,2,2 RBr:13,8,2,1 Bksl:_ PgUp:_ K:10,24 L:13,1 Semi:13,9,3 Quote:13,9 Enter:_ PgDn:_ Z:_ X:_ C:13,5,1 V:_
    B:10,8 M:10,5,1 Comma:13,8,3 Dot:13,8 Slash:_ RSh:_ Space:_ RCtl:_
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardVariant
