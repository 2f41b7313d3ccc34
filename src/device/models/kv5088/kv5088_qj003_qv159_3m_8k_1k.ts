import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv218_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PrSc:_ Del:_ Ins:Del c9r5:RAlt RAlt:Fn Fn:_',
  fn: `
    Esc:_ F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A Minus:13,3,1 Equal:13,3,2
    Back:10,12 U:_ O:ScLk RBr:_ Bksl:13,1 X:_ Space:_ RAlt:10,8 Left:13,5 Right:13,5,1
  `,
} satisfies KeyboardVariant
