/*
 * Puts Bksl at c13r2, blanks Hash and IsoBksl, and clears the Fn entry at c12r3.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv186_uk_8k_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c13r2:Bksl Hash:_ IsoBksl:_',
  fn: 'Bksl:13,1 c12r3:_',
  mac: 'F3:LCtl+Up+_ F4:F11 F5:LWin+LSh+C F6:LWin+Space Del:_ PgUp:RWin+LSh+3 PgDn:_ LWin:_ RCtl:18,0,227,44',
} satisfies KeyboardVariant
