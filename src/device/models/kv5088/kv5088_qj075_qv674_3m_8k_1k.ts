import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv344_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PrSc:Del Del:_ PgUp:End PgDn:PgUp c14r4:PgDn c9r5:RAlt RAlt:Fn Fn:RCtl',
  fn: `
    Esc:10,13 Minus:_ Equal:_ Back:13,6,128 Ins:13,6 Tab:13,5,1 W:10,10 I:ScLk O:Pause P:Home RBr:_ Bksl:13,1
    End:13,6,1 Caps:13,8 L:PrSc PgUp:13,6,2 PgDn:13,6,3 Q:_ Enter:_
  `,
  mac: 'F3:10,25,1 F4:F11 F5:F5 F6:F6 LWin:LAlt',
} satisfies KeyboardVariant
