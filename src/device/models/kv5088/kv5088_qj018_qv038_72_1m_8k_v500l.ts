/*
 * Fills four bottom-row places with Left, Right, LBr and RBr, and adjusts the Mac entries.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv038_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c3r5:Left c4r5:Right c7r5:LBr c8r5:RBr',
  mac: '4:10,24 5:0,0,3 6:0,0,3 Y:_ LWin:10,3 LAlt:LAlt',
} satisfies KeyboardVariant
