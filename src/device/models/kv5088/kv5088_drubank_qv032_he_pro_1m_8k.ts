/*
 * Reuses the imported model but puts raw codes in column 15 and removes Home. Fn+K supplies Home
 * instead, next to Ins on J.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv038_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@EA Home:_ c15r1:@E9 c15r2:@E2',
  fn: `
    Esc:10,2 Y:_ U:PrSc I:ScLk O:Pause P:_ RBr:13,2,1 Bksl:13,5,1 Del:13,1 A:@B6 S:@CD D:@B5 J:Ins K:Home L:End
    Enter:13,6 PgUp:13,8 Z:10,5 X:10,5,1 PgDn:10,12 Space:_
  `,
  mac: '3:LCtl+Up 5:_ 6:_ Y:_ U:_ I:_ O:_ J:_ K:_',
} satisfies KeyboardVariant
