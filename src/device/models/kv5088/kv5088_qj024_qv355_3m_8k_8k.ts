import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv449_1m_8k_kv1049es'

// A part of the Fn layer is taken from a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:_ 8,0,3:_ c15r0:@EA c16r0:13,2,2 c15r1:@E9 c16r1:13,2,1 c15r2:@E2 c16r2:13,1 RCtl:_',
  fn: `
    Esc:10,13 F4:10,25,1 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Minus:13,3,1 Equal:13,3,2 Del:10,12 Y:_ U:_ I:_ O:_
    P:_ Bksl:13,1 PgUp:13,5 PgDn:13,5,1 Up:_ RAlt:10,8 Left:_ Down:_ Right:_
  `,
} satisfies KeyboardVariant
