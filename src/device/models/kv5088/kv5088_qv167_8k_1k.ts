import type { KeyboardVariant } from '../model'
import like from './kv5088_qv451_dm_8k_002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:_ Del:_ PgUp:_ Up:_ PgDn:_ c1r5:LWin LWin:LAlt LAlt:_ RCtl:Menu Left:RCtl Down:_ Right:_',
  fn: `
    Esc:13,1,3 0:_ Tab:10,9 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,8 A:_ D:13,3,1 F:13,3,2 G:13,5,1 B:10,8
    Comma:13,2,2 Dot:13,2,1 c13r4:_ LWin:10,3 LAlt:_ RCtl:_ c13r5:_ c14r5:_
  `,
} satisfies KeyboardVariant
