import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv496_3m_8k_8k'

/**
 * RAlt's old cell becomes Fn and Fn's becomes RCtl, so the Fn entry RCtl:Menu applies to the old
 * Fn cell.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E9:@EA @EA:@E9 c15r3:10,12 c15r4:13,2,2 c9r5:RAlt RAlt:Fn Fn:RCtl c15r5:13,2,1',
  fn: `
    Back:Del W:10,5 E:10,5,1 P:10,12 LBr:13,1,4 RBr:13,1,5 Bksl:13,5,1 Del:Ins A:_ S:_ PgUp:Home RSh:_ PgDn:End
    LAlt:10,8 RCtl:Menu
  `,
  mac: '1:F14 2:F15 3:LCtl+Up+_ 4:LWin+D 5:LWin+Space 6:LWin+LSh+4 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 LAlt:_',
} satisfies KeyboardVariant
