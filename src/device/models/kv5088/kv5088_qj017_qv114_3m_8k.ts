/*
 * Moves LWin into LAlt's place and LAlt to c3r5, with Fn 10,3 following LWin.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_qv114_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'LWin:_ LAlt:LWin c3r5:LAlt',
  fn: 'c1r5:_ LWin:10,3',
  mac: 'LWin:_',
} satisfies KeyboardVariant
