/*
 * Moves PgUp and PgDn up one key and blanks the last. That spot has no legend any more, so Fn
 * clears it as c14r4.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qj023_qv473_8k_1k_3m'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'End:PgUp PgUp:PgDn PgDn:_ RAlt:Fn Fn:RCtl',
  fn: 'U:_ O:End P:Ins PgUp:PrSc A:_ S:_ PgDn:Pause c14r4:_ Fn:_ RCtl:10,8',
  mac: 'F3:LCtl+Up F4:18,0,226,44 F5:LCtl+Down F6:LWin+Space F7:@B6 F9:@B5 LWin:_',
} satisfies KeyboardVariant
