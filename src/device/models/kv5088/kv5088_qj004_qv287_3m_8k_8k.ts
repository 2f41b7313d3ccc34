/*
 * Removes Hash and IsoBksl and moves RAlt to Right one place left, starting at c9r5. Fn arrow
 * bindings are listed again under the new legends.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv491_uk_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    c13r2:Bksl Hash:_ c14r3:PgUp PgUp:_ IsoBksl:_ c13r4:Up Up:PgDn PgDn:_ c9r5:RAlt RAlt:Fn Fn:RCtl RCtl:Left
    Left:Down Down:Right Right:_
  `,
  fn: 'PgUp:Home c15r3:_ Up:13,2,1 PgDn:End c15r4:_ RCtl:13,1 Left:13,3,1 Down:13,2,2 Right:13,3,2 c15r5:_',
  mac: '3:@29F',
} satisfies KeyboardVariant
