/*
 * Moves PgUp, PgDn and Del up a chain of old keys, LWin to c1r5 and Fn to c11r5. Fn+LWin is set
 * again.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv240_soc_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:_ Home:_ End:PgUp Bksl:_ PgUp:PgDn c15r2:@E2 PgDn:Del c1r5:LWin LWin:LAlt LAlt:_ Fn:_ c11r5:Fn',
  fn: 'c13r0:_ c14r0:_ Back:_ PgUp:13,3,2 PgDn:13,3,1 Hash:13,8 Enter:13,1 Del:10,12 M:_ LWin:10,3 LAlt:_ Space:13,5,1',
  mac: 'F7:@29F LWin:_',
} satisfies KeyboardVariant
