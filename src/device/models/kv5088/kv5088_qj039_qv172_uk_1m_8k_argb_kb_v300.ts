/*
 * Puts Bksl where the base has Hash, drops IsoBksl, and sets mac entries of its own, one by
 * position at c13r2.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv186_uk_8k_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Hash:Bksl IsoBksl:_',
  mac: `
    F3:LCtl+Up+_ F4:F11 F5:LWin+LSh+C F6:LWin+Space Del:_ Equal:13,1 c13r2:13,1 PgUp:RWin+LSh+3 PgDn:_ LWin:_
    RCtl:18,0,227,44
  `,
} satisfies KeyboardVariant
