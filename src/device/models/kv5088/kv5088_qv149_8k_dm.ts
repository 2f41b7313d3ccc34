/*
 * Swaps PgUp and PgDn in the like table, and moves RSh to c12r4 so that Up can take its old place.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv331_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PgDn:PgUp PgUp:PgDn c12r4:RSh RSh:Up Up:_',
  fn: `
    Esc:10,24 1:_ 2:_ 3:_ 4:_ Back:_ Ins:_ Home:_ Tab:_ Del:13,1,3,1 End:_ L:10,12 Slash:13,5 RSh:13,5,1 Up:13,2,1
    c14r4:_ RCtl:13,1
  `,
  mac: 'F3:@2A0 F4:@29F F5:F5 F6:F6 LWin:_',
} satisfies KeyboardVariant
