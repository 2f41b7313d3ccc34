/*
 * Gives F1 to F12 new Fn codes; on a Mac, F1, F5, F7 and F9 to F12 send their own keys instead.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv724_dm_8k_002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c1r5:LWin LWin:LAlt LAlt:_',
  fn: `
    F1:@183 F2:@E9 F3:@EA F4:@E2 F5:@B7 F6:@B6 F7:@CD F8:@B5 F9:@18A F10:@223 F11:@194 F12:@192 LWin:10,3 LAlt:_
    c16r5:13,3,2
  `,
  mac: 'F1:F1 F5:F5 F7:F7 F9:F9 F10:F10 F11:F11 F12:F12 PgUp:_ LWin:_',
} satisfies KeyboardVariant
