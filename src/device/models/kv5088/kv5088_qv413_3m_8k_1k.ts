import type { KeyboardVariant } from '../model'
import like from './kv5088_qv401_qv402_8k_8k_002'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E2:_ Ins:Home @E9:_ Del:End @EA:_ c12r3:Enter Enter:PgUp PgUp:Del',
  fn: `
    F4:LWin+E F5:@18A F6:@223 c15r0:_ Equal:_ Back:10,8 Home:13,5,1 c15r1:_ LBr:_ RBr:_ End:13,1 c15r2:_ A:10,5
    S:10,5,1 PgUp:10,12 Del:13,8 PgDn:13,8,3
  `,
  mac: 'F5:F5 F6:F6',
} satisfies KeyboardVariant
