import type { KeyboardVariant } from '../model'
import like from './kv5088_qv372_qv140_8k_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@E9 c15r1:@EA c15r2:@E2',
  fn: 'c16r0:_ c18r0:_ c19r0:_ c20r0:_ c18r5:_',
  mac: '',
} satisfies KeyboardVariant
