/*
 * Turns the like keypad's top row of Back, Fn, gap, Esc into Esc, Back, Del, Fn, and blanks two
 * 13,2 entries.
 */
import type { KeyboardVariant } from '../model'
import like from './kv6609_qj019_qv175_1k_8k_8k_3m'

export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Back:Esc Fn:Back c2r0:Del Esc:Fn 13,2,2:_ 13,2,1:_',
  fn: 'Esc:_ NumLk:10,2 NDiv:13,3,1 NMul:13,3,2 NSub:13,2,2 N7:13,5,1 N9:19,1,1 N6:13,1 NAdd:13,2,1 NEnt:10,12 NDot:_',
  mac: 'N8:N8',
} satisfies KeyboardVariant
