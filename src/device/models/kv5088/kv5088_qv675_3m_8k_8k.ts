import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv719_1m_8k'

export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@EA c15r1:@E9 c15r2:@E2',
  fn: 'Q:14,0 W:14,0,1 E:14,0,2 Y:14,0,5 Space:10,8',
} satisfies KeyboardVariant
