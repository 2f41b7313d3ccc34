import type { KeyboardVariant } from '../model'
import like from './yc3121_qj003_qv008_qv009_3m'

export default {
  family: 'CommonKbYc500',
  like,
  fn: '9:10,5 0:10,5,1 O:ScLk P:Pause LBr:Home',
} satisfies KeyboardVariant
