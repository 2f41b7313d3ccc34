/*
 * Removes seven coded keys, swaps PgUp with PgDn, and moves RSh to c12r4 and Space to c7r5. Fn
 * bindings use the new legends.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qv645_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '13,3,1:_ @E2:_ 13,3,2:_ @EA:_ PgDn:PgUp PgUp:PgDn @E9:_ c12r4:RSh RSh:_ 13,2,2:_ Space:_ c7r5:Space 13,2,1:_',
  fn: 'ScLk:_ Back:_ Home:13,8 Tab:_ Bksl:_ Del:10,12 End:13,8,3 PgUp:13,1 PgDn:13,5,1',
  ios: '',
} satisfies KeyboardVariant
