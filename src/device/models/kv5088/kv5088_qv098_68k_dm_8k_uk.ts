/*
 * Builds on a table from the yc3121 folder and makes it ISO. In the bottom row LAlt, Fn and RCtl
 * each take the place of the key named before them, which frees the last place of each run.
 */
import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qv329_hall_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    Ins:_ PgUp:Ins Bksl:_ Del:_ PgDn:Del c12r3:Hash c15r3:PgUp c1r4:IsoBksl c15r4:PgDn c1r5:LWin LWin:LAlt LAlt:_
    c9r5:RAlt RAlt:Fn Fn:RCtl RCtl:_
  `,
  fn: 'Back:_ c14r1:_ Ins:Home RBr:13,5,1 c14r2:_ Del:End Hash:13,1 PgUp:PrSc PgDn:Pause LWin:10,3 LAlt:_ Space:10,2',
} satisfies KeyboardVariant
