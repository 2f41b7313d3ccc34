/*
 * Shrinks the like table by blanking the arrows and navigation keys, then gives arrows back on Fn:
 * Slash is Up, RAlt Left, Menu Down and RCtl Right.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj037_qv198_dm_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@EA:_ 13,2,2:_ Del:_ @E9:_ 13,2,1:_ PgUp:_ @E2:_ 10,12:_ Up:_ PgDn:_ Fn:Menu Left:Fn Down:_ Right:_',
  fn: `
    Semi:13,3,1 Quote:13,3,2 c14r2:_ Comma:13,2,2 Dot:13,2,1 Slash:Up c13r3:_ c14r3:_ RAlt:Left Menu:Down RCtl:Right
    Fn:_ c13r4:_ c14r4:_
  `,
  mac: 'RCtl:Right',
} satisfies KeyboardVariant
