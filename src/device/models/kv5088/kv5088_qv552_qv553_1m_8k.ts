import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv656_qv657_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:Grave RAlt:_ Fn:RAlt RCtl:Fn',
  fn: `
    Esc:10,2 Back:_ Grave:13,1 Tab:_ U:13,6 I:13,6,1 O:13,6,2 P:13,6,3 LBr:PrSc RBr:Pause Bksl:13,6,128 Del:13,5,1
    Semi:Ins Quote:Home Enter:_ PgUp:13,5 Comma:RCtl Dot:Menu RSh:End Space:10,8
  `,
} satisfies KeyboardVariant
