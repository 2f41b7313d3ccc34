import type { KeyboardVariant } from '../model'
import like from './kv5088_qv206_8k_001'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Ins',
  fn: `
    Esc:_ F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 Minus:13,1 Equal:13,5,1 Back:_ Del:10,33 PgUp:_ A:10,5
    S:10,5,1 X:10,9 RSh:10,24,1
  `,
} satisfies KeyboardVariant
