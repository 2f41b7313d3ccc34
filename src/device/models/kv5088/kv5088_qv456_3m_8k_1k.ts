import type { KeyboardVariant } from '../model'
import like from './kv5088_qv456_8k_1k_soc'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    c16r0:19,3,1 @EA:@E9 19,3,2:_ PgUp:19,3,2 @E9:@EA 19,3,1:_ PgDn:19,3,3 19,3,3:_ c14r3:PgDn c15r3:PgUp RSh:_
    c13r4:RSh
  `,
  fn: 'F4:10,25,226,43 F6:10,26,227,44 19,3,2:_ PgUp:10,12 C:19,5 V:19,4',
  mac: 'F3:LCtl+Up F4:10,25,227,43 F5:LWin+Space F6:10,26,224,44 LWin:_',
} satisfies KeyboardVariant
