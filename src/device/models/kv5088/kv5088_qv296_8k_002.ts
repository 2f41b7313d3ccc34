/*
 * Adds IsoBksl, blanks RCtl, and moves LWin and LAlt; 10,3 goes with LWin, so fn clears c1r5.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv046_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c1r4:IsoBksl LWin:_ LAlt:LWin c3r5:LAlt RCtl:_',
  fn: 'Back:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 A:_ S:_ c1r5:_ LWin:10,3',
  mac: 'K:LWin+Tab L:@194',
} satisfies KeyboardVariant
