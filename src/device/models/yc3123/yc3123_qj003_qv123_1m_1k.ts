import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qv461_dm_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Del c14r0:@E2 @EA:@E9 Del:Ins @E9:@EA Ins:End @E2:10,9 c12r3:Hash c15r3:13,2,1 c1r4:IsoBksl c15r4:13,2,2',
  fn: `
    F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A Del:_ Back:10,9 Ins:13,1
    W:_ Y:_ U:_ I:ScLk O:_ A:10,5 S:10,5,1 PgUp:13,5 M:_ Space:10,4
  `,
} satisfies KeyboardVariant
