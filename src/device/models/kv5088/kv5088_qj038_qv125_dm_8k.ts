import type { KeyboardVariant } from '../model'
import like from './kv5088_qv338_dm_8k_hall'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:Del 13,1:_ c18r1:@E9 Fn:RCtl Del:PgUp c18r2:@EA RAlt:Fn PgUp:PgDn c18r3:@CD c12r4:RAlt PgDn:Right Right:_',
  fn: `
    Z:@B6 J:Ins P:_ Tab:10,13 Space:_ O:Pause R:10,2 Back:13,7 PgUp:10,12 I:ScLk PgDn:13,5,1 LCtl:_ C:@B5 K:End RBr:_
    Enter:_ Right:13,3,2 X:@183 U:PrSc LBr:_ c16r5:_
  `,
} satisfies KeyboardVariant
