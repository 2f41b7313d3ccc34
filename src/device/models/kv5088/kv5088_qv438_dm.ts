import type { KeyboardVariant } from '../model'
import like from './kv5088_qv338_dm_8k_hall'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:Grave Fn:RCtl RAlt:Fn c12r4:RAlt',
  fn: `
    Esc:10,2 Z:8,0,4 J:Ins P:13,5,1 Tab:_ A:@CD G:@E9 Space:_ O:Pause Grave:_ F:@E2 I:ScLk Comma:End PgUp:_ LCtl:_
    D:@B5 K:Home RBr:_ Enter:_ PgDn:_ S:@B6 X:8,0,4,1 H:@EA U:PrSc M:10,5,3 LBr:_
  `,
} satisfies KeyboardVariant
