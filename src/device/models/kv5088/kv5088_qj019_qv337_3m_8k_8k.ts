import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj019_qv337_v2_3m_1k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@EA c15r1:@E9 c15r2:@E2 Hash:_',
  fn: `
    Esc:10,13 F3:10,24,1 Q:10,5,1 W:10,5 LBr:13,8,5 RBr:13,8,6 S:_ Semi:13,8,7 Quote:13,8,8 RSh:10,25 Caps:_ A:_ X:_
    Bksl:_ Enter:_
  `,
  mac: 'F3:RWin+LSh+4 F11:LWin+Space F12:F11 LWin:LAlt',
} satisfies KeyboardVariant
