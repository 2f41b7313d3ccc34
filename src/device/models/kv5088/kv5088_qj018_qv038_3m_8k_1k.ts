/*
 * Rewrites only the Fn layer: Y, U, I, O and P gain keys, while Back, Home and others go blank.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_kerrowen_qv567_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    Back:_ Home:_ Y:PrSc U:ScLk I:Pause O:End P:Ins LBr:_ RBr:_ Bksl:_ Del:10,12 PgUp:13,1 PgDn:13,5,1 LCtl:_
    Left:13,3,1 Right:13,3,2
  `,
} satisfies KeyboardVariant
