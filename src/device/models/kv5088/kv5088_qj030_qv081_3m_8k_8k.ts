import type { KeyboardVariant } from '../model'
import like from './kv5088_qj030_qv027_v6_us_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    c14r0:PrSc @EA:PgDn 19,1:@EA @E9:ScLk 19,1,1:@E9 PgUp:End @CD:PgUp 19,1,3:_ PgDn:_ c15r3:Right Up:_ c14r4:Up
    Left:_ Down:Left Right:Down
  `,
  fn: `
    Esc:_ F4:@B6 F5:@B5 F6:@B6 Del:_ Grave:13,6,128 5:_ PgUp:_ c16r2:_ Caps:13,8 A:13,8,3 Right:13,3,1 C:_ V:8,0,4,2
    c13r4:_ Up:13,2,1 c12r5:_ Left:13,3,2 Down:13,2,2 Q:_ W:_ E:_ R:_
  `,
} satisfies KeyboardVariant
