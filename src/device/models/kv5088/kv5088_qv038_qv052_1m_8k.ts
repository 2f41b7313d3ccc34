/*
 * Moves Del, PgUp, PgDn and End one key along, and LWin into the place of LAlt. As LWin leaves
 * c1r5, fn blanks that position and puts 10,3 on LWin.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv038_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Del Del:PgUp PgUp:PgDn PgDn:End LWin:_ LAlt:LWin c3r5:LAlt',
  fn: 'Del:13,1 O:Home PgUp:10,9 A:@B6 S:@CD D:@B5 PgDn:_ c1r5:_ LWin:10,3 Space:_',
  mac: '3:LCtl+Up Y:PrSc U:ScLk I:Pause LWin:_',
} satisfies KeyboardVariant
