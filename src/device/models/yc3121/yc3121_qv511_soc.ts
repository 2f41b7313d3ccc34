import type { KeyboardVariant } from '../model'
import like from './yc3121_qv511_soc_hall'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: `
    @EA:_ 19,4,2:_ c18r0:19,3,1 @E9:_ 19,4,1:_ c18r1:19,3,2 1,0,247,7:_ 19,4,2#2:_ c18r2:@EA 10,14:_ 1,0,247,249:_
    19,4,1#2:_ c18r3:@E9 MLeft:Hash c14r4:MLeft 1,0,246,7:_ 19,4,3:_ 1,0,246,249:_
  `,
  fn: 'F4:LWin+D PgUp:10,12 X:8,0,4,1 MLeft:19,3',
} satisfies KeyboardVariant
