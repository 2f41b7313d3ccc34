/*
 * Builds on a layout from the kv5088 folder but names its own family.
 */
import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj003_1m_8k_kv1049es'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'c0r0:13,2,2 c1r0:13,2,1 Ins:_ RCtl:_',
  fn: `
    Esc:10,10 1:@70 2:@6F 3:@192 4:@194 5:@183 6:@B6 7:@B5 8:@CD 9:@B7 0:@E2 Minus:@EA Equal:@E9 Back:10,9 Tab:10,26
    LBr:_ RBr:_ Bksl:13,1 Del:Ins Caps:10,24 A:_ S:_ Enter:13,5,1 PgUp:_ PgDn:10,25 Space:13,8 RAlt:10,8
  `,
  mac: '3:LCtl+Up 4:10,27 5:LCtl+Down 6:LWin+Space 7:@B6 8:@B5 9:@CD',
} satisfies KeyboardVariant
