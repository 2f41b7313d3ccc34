/*
 * Puts codes in column 15, drops RCtl, and gives P, LBr, RBr, Semi and Quote keys on Fn.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv656_qv657_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@EA c15r1:@E9 c15r2:@E2 RCtl:_',
  fn: 'Tab:_ P:PrSc LBr:ScLk RBr:Pause Del:13,5,1 Semi:Home Quote:End Enter:_ LCtl:_',
  mac: 'LWin:_',
} satisfies KeyboardVariant
