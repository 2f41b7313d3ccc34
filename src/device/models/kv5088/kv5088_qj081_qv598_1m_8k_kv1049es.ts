import type { KeyboardVariant } from '../model'
import like from './kv5088_qj056_qv721_80_8k_8k_3m'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    0,0,2:_ 0,0,3:Del c15r0:@EA c16r0:0,0,130 c15r1:@E9 c16r1:0,0,131 Bksl:_ Del:End c16r2:0,0,132 c12r3:Hash
    c16r3:0,0,133 c1r4:IsoBksl c16r4:Ro c16r5:0,0,134
  `,
  fn: '1:_ 2:_ 3:_ 4:_ Home:13,5,1 End:13,1 A:10,5,1 S:10,5 Up:13,2,1 PgDn:_ Left:13,3,1 Down:13,2,2 Right:13,3,2',
  mac: 'F3:LCtl+Up F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
