import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qv331_8k_8k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'Ins:_ c16r1:PgUp c16r2:PgDn c12r3:Hash PgDn:_ PgUp:Ins c12r4:RSh RSh:_ c15r4:PrSc RAlt:_ Fn:RAlt Menu:Fn',
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 Grave:_ 1:_ 2:_ 3:_ 4:_ c14r1:_ Home:13,1 Tab:10,5,3 End:13,8
    Ins:13,8,3 Z:14,0 X:14,0,1 C:14,0,2 V:14,0,5 B:14,0,6
  `,
  mac: 'F1:@70 F2:@6F F3:@2A0 F4:@29F F5:0,0,3 F6:0,0,3 LWin:_',
} satisfies KeyboardVariant
