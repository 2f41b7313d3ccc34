import type { KeyboardVariant } from '../model'
import like from './yc3121_qv217_dm_hall_8k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Home:Ins',
  fn: '10,14:_ 13,1:_',
  mac: '',
} satisfies KeyboardVariant
