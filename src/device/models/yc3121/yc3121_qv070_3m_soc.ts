import type { KeyboardVariant } from '../model'
import like from './yc3121_qj036_qv508_dm'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'PrSc:Del ScLk:_ Ins:_ Home:@E9 End:@EA Del:Home NAdd:_ NEnt:NAdd IsoBksl:Hash c18r5:NEnt',
  fn: `
    F3:LWin+D F4:LWin+Tab F5:LWin+Dot F6:PrSc Del:_ c16r0:19,3 Grave:_ Minus:_ Equal:_ Home:_ O:_ P:_ RBr:10,12
    Bksl:13,1 PgUp:_ Semi:_ Quote:_ Enter:13,5,1 PgDn:_ Z:_ X:_ C:_ V:_ M:_ Dot:_ Slash:_ RSh:_ Space:_ RCtl:_
  `,
} satisfies KeyboardVariant
