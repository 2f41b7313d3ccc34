/*
 * Moves LWin to c1r5 and LAlt into LWin's old place. Fn uses the new names, so 10,3 has to be set
 * on LWin again.
 */
import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qv329_hall_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c1r5:LWin LWin:LAlt LAlt:_',
  fn: `
    Esc:_ Back:10,8 Ins:_ PgUp:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 LBr:13,8 RBr:13,8,3 PgDn:13,5,1 LWin:10,3 LAlt:_
    Space:10,2
  `,
} satisfies KeyboardVariant
