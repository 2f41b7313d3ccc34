/*
 * Blanks RCtl in the like table and puts PrSc, ScLk, Pause, Home and End on Fn with punctuation
 * keys and P.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv656_qv657_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'RCtl:_',
  fn: 'Tab:_ P:PrSc LBr:ScLk RBr:Pause Del:13,5,1 Semi:Home Quote:End Enter:_ LCtl:_',
  mac: '',
} satisfies KeyboardVariant
