import type { KeyboardVariant } from '../model'
import like from './yc3123_qj002_qv194_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'End:Del',
  fn: 'O:End',
} satisfies KeyboardVariant
