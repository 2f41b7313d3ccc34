import type { KeyboardVariant } from '../model'
import like from './yc3121_mardrakeqv274_soc'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Del:PrSc PgUp:Del PgDn:Ins @CD:PgUp @EA:PgDn @E9:_',
  fn: `
    F3:@192 F4:@194 PrSc:_ Del:13,1 Ins:13,5,1 PgUp:10,12 PgDn:13,1,3,1 Grave:10,5,3 Tab:10,255 I:ScLk O:Pause P:Home
    RBr:_ Bksl:10,254 J:End K:Menu LSh:10,25 Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 B:_ LCtl:10,34
  `,
} satisfies KeyboardVariant
