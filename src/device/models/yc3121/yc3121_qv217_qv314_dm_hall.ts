import type { KeyboardVariant } from '../model'
import like from './yc3121_qv217_dm_hall_8k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Home:Ins',
  fn: '10,14:_ 13,1:_',
  mac: '',
} satisfies KeyboardVariant
