import type { KeyboardVariant } from '../model'
import like from './yc3121_mardrakeqv673_soc'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: '@CD:@E2 @E9:_ @EA:_ c14r4:End c4r5:13,2,2 c5r5:13,2,1 c7r5:@E9 c8r5:@EA Fn:_ RCtl:Fn',
  fn: 'F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 Z:13,8,1,1 X:13,8,1 C:13,8,2,1 V:13,8,2',
} satisfies KeyboardVariant
