/*
 * Moves 19,1 to c15r4, puts 19,3 in its old place, and blanks fn on Z, X, C and V.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qv127_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: '19,1:19,3 c12r3:Hash c1r4:IsoBksl c15r4:19,1 c9r5:RAlt',
  fn: 'Z:_ X:_ C:_ V:_',
  mac: 'F3:LCtl+Up+_ F4:10,25,2 F5:LCtl+LWin+Space F6:23,0 LWin:LAlt',
} satisfies KeyboardVariant
