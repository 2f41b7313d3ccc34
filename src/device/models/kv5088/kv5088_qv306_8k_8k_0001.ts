import type { KeyboardVariant } from '../model'
import like from './kv5088_qv590_8k_8k_0001'

export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  like,
  keys: '@E9:_ @EA:_ @E2:_ c14r4:End RAlt:_',
  fn: 'F10:@E2 Minus:@EA Equal:@E9 Del:19,2 PgUp:19,0 PgDn:19,6 End:Home Space:_',
} satisfies KeyboardVariant
