import type { KeyboardVariant } from '../model'
import like from './kv5088_qv650_qv651_8k_1k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'F4:LWin+D F5:@224 F6:@221 PgUp:_ Tab:10,12 RBr:13,8 Caps:_ A:13,1,1 Z:13,1,2 Comma:13,2,2 Dot:13,2,1',
} satisfies KeyboardVariant
