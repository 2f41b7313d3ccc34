import type { KeyboardVariant } from '../model'
import like from './kv5088_qv650_qv651_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    Del:PrSc PrSc:Ins Pause:Home Home:_ PgUp:Del End:_ PgDn:End c15r3:PgUp c15r4:PgDn c9r5:RAlt RAlt:Fn Fn:RCtl RCtl:_
  `,
  fn: 'Esc:10,2 PrSc:_ Home:13,1 Minus:_ Equal:_ Del:10,12 Tab:_ Q:_ W:_ E:_ R:_ End:13,5,1 Caps:_ X:_ RSh:_ Space:_',
} satisfies KeyboardVariant
