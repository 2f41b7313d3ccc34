import type { KeyboardVariant } from '../model'
import like from './yc3123_qj004_qv010_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: '13,6:_ 13,6,1:_ 13,6,128:_',
  fn: 'c16r0:_ c17r0:_ c19r0:13,6,128 @E2:19,3 K:13,6 L:13,6,1 Semi:13,6,2',
} satisfies KeyboardVariant
