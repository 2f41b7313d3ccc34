import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qv254_8k_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'Home:@192 End:_ Ins:Home Hash:_ c18r3:NEnt IsoBksl:_ NEnt:_',
  fn: `
    Esc:_ F4:@192 F5:@223 F6:@221 Grave:_ Back:10,12 Tab:13,5,1,2 P:_ Bksl:13,1 PgUp:Ins Caps:10,2 A:10,5 S:10,5,1
    Enter:13,5,1 PgDn:End NEnt:13,3,2 N2:_ RAlt:10,8
  `,
  mac: 'F3:LCtl+Up+_ F4:LWin+Space F5:LCtl+Down+_ LWin:_',
} satisfies KeyboardVariant
