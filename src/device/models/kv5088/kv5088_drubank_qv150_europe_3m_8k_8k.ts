/*
 * Trims the imported model: Hash and IsoBksl go, RCtl becomes RAlt, Fn moves to c11r5.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv240_soc_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E9:_ @EA:_ Hash:_ IsoBksl:_ Fn:_ RCtl:RAlt c11r5:Fn',
  fn: 'T:14,0,6',
  mac: 'F3:LCtl+Up+_',
} satisfies KeyboardVariant
