import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv736_qj041_v1_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PrSc:_ Ins:_ @EA:_ c18r0:19,3,1 @E9:_ c18r1:19,3,2 @E2:_ c18r2:19,3,3 c14r4:End',
  fn: '1:8,0,4 2:8,0,4,1 3:8,0,4,2 4:8,0,4,3 Del:19,2 A:14,0 S:14,0,1 D:14,0,2 F:14,0,5 G:14,0,6 Q:_ W:_ E:_ R:_',
  mac: 'Q:0,0,3 W:0,0,3 E:0,0,3 R:0,0,3 T:0,0,3',
} satisfies KeyboardVariant
