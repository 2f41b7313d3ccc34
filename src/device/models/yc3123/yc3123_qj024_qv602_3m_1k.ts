/*
 * Shifts the arrows of a kv5088 layout towards Fn: Left replaces Fn, Down replaces Left, Right
 * replaces Down, and Right's old place empties.
 */
import like from '../kv5088/kv5088_qj003_qj062_qv708_qj062_qv709_qv710_3m_8k'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'Ins:Del Del:End c8r5:RAlt c9r5:Fn RAlt:RCtl Fn:Left Left:Down Down:Right Right:_',
  fn: 'Esc:10,2 Back:10,9 Del:_ Tab:10,24 P:_ A:_ S:_ Space:10,25 Left:13,3,1 Down:13,2,2 Right:13,3,2 c14r5:_',
  mac: 'LWin:_',
} satisfies KeyboardVariant
