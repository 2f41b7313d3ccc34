/*
 * Gives Grave a key of its own in Home's place. Esc is then free to take 10,2 on Fn, and the new
 * Grave key's Fn binding is cleared.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_kerrowen_qv678_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Grave',
  fn: `
    Esc:10,2 Grave:_ Tab:10,12 Q:13,2,1 W:13,1 E:13,5,1 R:_ T:13,3,2 Y:13,3,1 Del:_ A:13,2,2 S:13,1,10 D:13,5,1,2
    PgUp:_ M:10,5 RSh:10,10 PgDn:_ LCtl:_ Space:_
  `,
  mac: 'LWin:_',
} satisfies KeyboardVariant
