/*
 * Fills the base's gaps with Hash and IsoBksl. Fn code 13,1 follows from Bksl to Hash, and 10,2
 * from Esc to LCtl.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj002_qv454_qv130_1m_8k_rt002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c12r3:Hash c1r4:IsoBksl c1r5:LWin LWin:LAlt LAlt:_ Space:_ c7r5:Space',
  fn: 'Esc:Grave O:Del Bksl:_ Hash:13,1 LCtl:10,2 LWin:10,3 LAlt:_',
  mac: 'LWin:_',
} satisfies KeyboardVariant
