import type { KeyboardVariant } from '../model'
import like from './yc3121_qj004_qv492_3m_soc_rgb_v100'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: '@E2:Del @E9:_ Ins:Home @EA:_ Del:PgUp Hash:_ PgUp:PgDn PgDn:End c5r5:@E2 c7r5:@EA c8r5:@E9 c11r5:RCtl',
  fn: `
    Esc:10,2 F3:LWin+D F4:18,226,43 F5:LWin+Dot F6:PrSc 1:10,24 2:10,24,1 3:10,24,2 4:10,24,3 Back:_ Home:Ins Q:10,5,1
    W:10,5 I:_ O:_ P:_ RBr:10,9 Bksl:13,1 PgUp:PrSc Enter:13,5,1 PgDn:Pause Z:_ X:_ C:_ V:_ M:_ RSh:_ End:ScLk RAlt:_
  `,
} satisfies KeyboardVariant
