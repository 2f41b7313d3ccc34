import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj069_qv304_1m_8k'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'c13r0:@E2 Pause:@EA PgUp:@E9 PgDn:_ c12r3:Hash c14r3:Pause c15r3:PgUp c1r4:IsoBksl c15r4:PgDn',
  fn: `
    F1:@70 F2:@6F F3:LWin+D F4:LWin+Tab F5:LWin+Dot F6:PrSc F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 @E2:19,3 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Minus:_ Equal:_ Back:10,8 Ins:_ Home:_ W:_ RBr:10,12 Bksl:13,1 Del:_ End:_ Enter:13,5,1
    Z:13,8,1 X:13,8,2 C:13,8 V:13,8,3 Left:13,3,1 Right:13,3,2 c16r5:_
  `,
} satisfies KeyboardVariant
