import type { KeyboardVariant } from '../model'
import like from './yc3121_qj036_qv508_dm'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'ScLk:NSub Ins:NAdd Home:_ End:_ Del:_ NSub:_ Bksl:_ PgUp:_ NAdd:_ PgDn:_ NEnt:_ RSh:Ro',
  fn: `
    F3:LAlt+Tab F4:LWin+D F5:@224 F6:@221 PrSc:10,9 NAdd:_ Grave:_ Minus:_ Equal:_ Back:_ c14r1:_ Tab:10,25 W:10,33
    LBr:Ins RBr:Del c13r2:_ c14r2:_ Semi:Home Quote:End Enter:_ c14r3:_ Z:13,1 X:13,5,1 C:_ V:_ M:10,32 Dot:PgUp
    Slash:PgDn Ro:10,8 Space:_ RCtl:_
  `,
} satisfies KeyboardVariant
