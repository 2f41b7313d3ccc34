import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv218_8k_8k'

// A part of the Fn layer is taken from a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PrSc:Del Del:_ Ins:Home PgUp:End PgDn:PgUp c14r4:PgDn c8r5:RAlt c9r5:Fn RAlt:Menu Fn:RCtl',
  fn: `
    Esc:_ F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@18A F10:@223 F11:@194 F12:@192 5:14,0,6 Minus:_
    Equal:_ Back:13,5,1 Y:PrSc U:ScLk I:Pause O:Ins RBr:_ Bksl:13,1 A:_ S:_ Enter:10,12 Z:8,0,4 X:8,0,4,1 C:8,0,4,2
  `,
} satisfies KeyboardVariant
