import type { KeyboardVariant } from '../model'
import like from './kv5088_qv331_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c16r0:@EA c16r1:@E9 c16r2:@E2 PgDn:_ c12r4:RSh RSh:_ c15r4:PgDn',
  fn: `
    F3:@221 F4:@223 F6:@183 Grave:_ Home:13,5,1 Tab:_ Del:13,8 End:13,8,3 A:10,5,1 S:10,5 PgUp:10,12 Z:_ X:_ C:_ V:_
  `,
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardVariant
