import type { KeyboardVariant } from '../model'
import like from './yc3121_qj003_qv008_qv009_3m'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: '10,14:10,24 Bksl:_ c12r3:Bksl c1r4:IsoBksl',
  fn: '10,24:10,14 9:10,5 0:10,5,1 O:ScLk P:Pause LBr:Home',
} satisfies KeyboardVariant
