import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj003_1m_8k_kv1049es'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: `
    c2r0:F1 c3r0:F2 c4r0:F3 c5r0:F4 c6r0:F5 c7r0:F6 c8r0:F7 c9r0:F8 c10r0:F9 c11r0:F10 c12r0:F11 c13r0:F12 c16r0:13,2,2
    c15r1:PgUp c16r1:13,2,1 c15r2:PgDn c12r3:Hash PgUp:_ PgDn:_ c15r4:13,1
  `,
  fn: 'PgUp:10,9 Tab:14,0,6 LBr:_ RBr:_ Bksl:13,1 Del:_ A:_ S:_ Enter:13,5,1 c14r3:_ RSh:10,2 c14r4:_ Space:_',
} satisfies KeyboardVariant
