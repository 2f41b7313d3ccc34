import type { KeyboardVariant } from '../model'
import like from './kv5088_qv331_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'ScLk:_ Pause:Home c16r0:@E2 c17r0:@E9 Home:PgUp c17r1:@EA End:PgDn PgDn:End PgUp:_ c12r4:RSh RSh:_',
  fn: `
    F3:LWin+Tab F4:@223 F5:@194 F6:@221 PrSc:ScLk Grave:_ 1:_ 2:_ 3:_ 4:_ Back:10,12 PgUp:_ Tab:_ W:10,10 P:Pause PgDn:_
    Z:10,5 X:10,5,1 C:_ V:_ RCtl:LWin+LSh+F23
  `,
  mac: 'F3:LCtl+Up+_ F4:F11 F5:18,227,225,6 F6:LWin+Space PrSc:_ LWin:_ RCtl:10,24',
} satisfies KeyboardVariant
