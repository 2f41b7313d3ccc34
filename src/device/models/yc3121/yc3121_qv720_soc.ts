import type { KeyboardVariant } from '../model'
import like from './yc3121_mardrakeqv673_soc'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: '@CD:13,1 @E9:_ @EA:_ c12r3:Hash c4r5:@E9 c5r5:@EA',
  fn: 'Del:10,12 13,1:19,3 5:14,0,6 P:_ RBr:_ Bksl:_ PgUp:13,5,1 PgDn:13,1 Z:_ X:_ C:_ V:_ B:_',
} satisfies KeyboardVariant
