/*
 * Moves LWin and LAlt one place right, carries 10,3 along, and blanks Fn on seven other keys.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv130_3m_8k_8k_rt002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'LWin:_ LAlt:LWin c3r5:LAlt',
  fn: 'Ins:_ Q:_ W:_ E:_ R:_ A:_ S:_ c1r5:_ LWin:10,3',
  mac: '',
} satisfies KeyboardVariant
