/*
 * Moves LWin to the place of LAlt and LAlt to c3r5; fn then blanks c1r5 and puts 10,3 on LWin.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_kerrowen_qv567_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'LWin:_ LAlt:LWin c3r5:LAlt',
  fn: 'LCtl:10,13 c1r5:_ LWin:10,3',
  mac: 'LWin:_',
} satisfies KeyboardVariant
