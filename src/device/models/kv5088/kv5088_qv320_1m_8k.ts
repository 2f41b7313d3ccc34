import type { KeyboardVariant } from '../model'
import like from '../kv6602/kv6602_qj017_qv127_c_3m_1k_rgb_kb'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:_ 19,1,1:_ Home:Del 19,1:_ 19,1,3:@E2 @E2:End Space:_ c7r5:Space Fn:_ c10r5:RAlt RCtl:Fn',
  fn: `
    F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 1:_ 2:_ 3:_ 4:_ Equal:13,5,1 Back:_ Del:13,1 Tab:10,9 RBr:_ Bksl:_ PgUp:13,8
    Enter:_ PgDn:Ins Z:_ X:_ C:_ V:_ End:Home
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
