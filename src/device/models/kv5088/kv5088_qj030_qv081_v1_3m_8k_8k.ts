/*
 * Rearranges the right-hand keys and the arrows of the imported layout.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj030_qv027_v6_us_3m_8k_8k'

/**
 * Left-hand names are the inherited ones: Down's cell becomes Left and Right's becomes Down, while
 * Right itself goes to c15r3.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    c14r0:PgUp @EA:_ 19,1:@EA c17r0:19,1,1 Home:_ @E9:PgDn 19,1,1:@E9 c17r1:19,1,2 PgUp:_ @CD:_ 19,1,3:_ PgDn:_
    c15r3:Right Up:_ c14r4:Up Left:_ Down:Left Right:Down
  `,
  fn: `
    PgUp:10,24 5:_ c14r1:_ PgDn:19,1,3 c15r2:_ c16r2:_ L:19,3 Right:13,3,1 c13r4:_ Up:13,2,1 c12r5:_ Left:13,3,2
    Down:13,2,2
  `,
} satisfies KeyboardVariant
