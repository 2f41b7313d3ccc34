import like from '../kv5088/kv5088_qv533_soc_8k_002'
import type { KeyboardVariant } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Home:_ @E9:_ End:Home @EA:_ c14r4:End Fn:_ RCtl:Fn c11r5:RCtl',
  fn: 'c14r0:_ Home:13,1 Q:_ W:_ E:_ End:13,5,1',
  mac: '',
} satisfies KeyboardVariant
