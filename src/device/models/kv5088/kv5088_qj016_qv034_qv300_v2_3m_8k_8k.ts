/*
 * Moves LWin to c1r5, so 10,3 follows it and LAlt, now in LWin's old place, is blanked.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv240_soc_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c1r5:LWin LWin:LAlt LAlt:_ Fn:_ RCtl:Fn c11r5:RCtl',
  fn: 'M:_ LWin:10,3 LAlt:_',
  mac: 'LWin:_',
} satisfies KeyboardVariant
