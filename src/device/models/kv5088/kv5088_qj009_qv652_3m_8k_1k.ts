import type { KeyboardVariant } from '../model'
import like from './kv5088_qj009_qv652_dm'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    PrSc:_ 1:_ 2:_ 3:_ 4:_ 9:_ 0:_ Back:10,8 Home:13,5,1 Q:14,0,5 W:_ E:14,0 R:14,0,1 T:14,0,2
    Del:13,8 End:13,8,3 Caps:_ A:10,5,1 S:10,5 PgUp:10,12
  `,
} satisfies KeyboardVariant
