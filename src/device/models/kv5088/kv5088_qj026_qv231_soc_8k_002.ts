/*
 * Fills columns 15 and 16 with codes on rows 0 to 2, and moves LWin and LAlt right, with 10,3
 * following.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@E9 c16r0:19,3,1 Ins:_ c15r1:@EA c16r1:19,3,2 c15r2:@E2 c16r2:19,3,3 LWin:_ LAlt:LWin c3r5:LAlt RCtl:_',
  fn: `
    P:PrSc LBr:ScLk RBr:Pause Bksl:13,1 Del:13,5,1 A:_ S:_ L:Ins Semi:Home Quote:End PgUp:10,9 PgDn:_ c1r5:_ LWin:10,3
  `,
} satisfies KeyboardVariant
