/*
 * Shifts the right-hand keys of its base by one place, as in Left:RCtl, Down:Left.
 */
import like from '../kv5088/kv5088_qj039_qv446_soc'
import type { KeyboardVariant } from '../model'

/**
 * Inherited Fn actions stay in their slots, while names in fn follow the new keys.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    @EA:_ Del:_ @E9:Grave Home:_ @E2:Del PgUp:_ c15r3:PgUp RSh:_ Up:RSh PgDn:Up c15r4:PgDn RAlt:_ Fn:RAlt RCtl:Fn
    Left:RCtl Down:Left Right:Down c15r5:Right
  `,
  fn: `
    c14r0:13,1 Back:_ c14r1:13,5,1 Bksl:10,9 c14r2:13,5 Del:13,6,128 RSh:_ Up:13,3,2 LCtl:10,19 RCtl:_ Left:13,5
    Down:13,3,1 Right:13,5,1
  `,
  mac: 'F:10,13 LWin:_',
} satisfies KeyboardVariant
