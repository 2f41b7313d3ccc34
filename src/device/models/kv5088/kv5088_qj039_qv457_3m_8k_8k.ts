import type { KeyboardVariant } from '../model'
import like from './kv5088_qv612_qv189_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c14r0:PrSc 19,3,2:19,3,1 19,3,1:19,3,2 @CD:@E2 Hash:_ LWin:_ LAlt:LWin c3r5:LAlt',
  fn: `
    F1:@70 F2:@6F F3:LWin+Tab F4:LAlt+Tab F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Q:14,0
    W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 1:_ 2:_ 3:_ 4:_ 5:_ c12r3:_ PgDn:19,2 c1r5:_ LWin:10,3
  `,
  mac: 'c1r5:_ LWin:_',
} satisfies KeyboardVariant
