import type { KeyboardVariant } from '../model'
import like from './yc3121_qv217_dm_hall_8k'

// Which key this keyboard has is known, not where its matrix holds it: the places are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Home:Ins',
  fn: '10,14:_ 13,1:_',
  mac: '',
} satisfies KeyboardVariant
