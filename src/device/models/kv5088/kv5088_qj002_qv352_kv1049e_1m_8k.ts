/*
 * Gives Fn+Esc to Grave, so the base's 10,2 moves from Esc to LCtl.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj002_qv454_qv130_1m_8k_rt002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Esc:Grave O:Del N:10,5 M:10,5,1 LCtl:10,2',
  mac: 'LWin:_',
} satisfies KeyboardVariant
