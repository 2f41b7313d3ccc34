import type { KeyboardVariant } from '../model'
import like from './kv5088_qj056_qv721_80_8k_8k_3m'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '0,0,2:_ 0,0,3:_ c15r0:@E9 Home:Ins c15r1:@EA c15r2:@E2',
  fn: 'Grave:10,5,4 I:PrSc O:ScLk P:Pause PgUp:Home Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 PgDn:End RAlt:Menu',
} satisfies KeyboardVariant
