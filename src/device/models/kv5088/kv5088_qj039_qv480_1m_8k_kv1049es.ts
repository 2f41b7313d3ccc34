/*
 * Rotates PgUp, PgDn and End among their cells, which works because the left-hand names mean the
 * inherited places, not the new ones.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv186_uk_8k_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PgUp:End PgDn:PgUp End:PgDn c1r5:LWin LWin:LAlt LAlt:_',
  fn: `
    F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B6 F6:@CD F7:@B5 F8:@B7 F9:@18A F10:@223 F11:LWin+Tab F12:LAlt+Tab Del:LWin+L
    PgUp:ScLk Z:_ X:_ PgDn:Pause LWin:10,3 LAlt:_ RCtl:_
  `,
  mac: '',
} satisfies KeyboardVariant
