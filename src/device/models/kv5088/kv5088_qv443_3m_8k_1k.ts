import type { KeyboardVariant } from '../model'
import like from './kv5088_qv724_dm_8k_002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E9:@EA @EA:@E9 c1r5:LWin LWin:LAlt LAlt:_',
  fn: `
    Esc:10,13 F3:LWin+Tab F5:@221 F6:LWin+Space Minus:13,3,1 Equal:13,3,2 Back:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5
    O:ScLk RBr:_ PgUp:_ Caps:13,8 A:13,8,3 PgDn:_ End:_ LWin:10,3 LAlt:_ Space:10,2 RAlt:10,8
  `,
} satisfies KeyboardVariant
