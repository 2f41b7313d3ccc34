import like from '../kv5088/kv5088_qv190_8k_dm_uk'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Yc3121V300KeyboardProtocol',
  like,
  keys: '@EA:@E9 @E9:@EA RAlt:_ Fn:RAlt RCtl:Fn',
  fn: '1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 Ins:_ c13r2:13,5 Del:13,1,3,1 C:13,6,3 Slash:_ c9r5:_ RAlt:13,1',
  mac: '',
} satisfies KeyboardVariant
