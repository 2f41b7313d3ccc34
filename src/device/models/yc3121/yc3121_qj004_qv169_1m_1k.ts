/*
 * Moves LWin and LAlt along in a kv5088 layout, and clears the Fn actions of Q to T and Space.
 */
import like from '../kv5088/kv5088_qv566_soc_hall_8k_8k'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'LWin:_ LAlt:LWin c3r5:LAlt',
  fn: 'Back:_ Ins:10,25 Q:_ W:_ E:_ R:_ T:_ c1r5:_ LWin:10,3 Space:_',
  mac: '3:@2A0 4:@29F 5:F5 6:F6 LWin:_',
} satisfies KeyboardVariant
