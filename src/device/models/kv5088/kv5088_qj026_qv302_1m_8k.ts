/*
 * Moves Up and the keys from RAlt to Right one place right, ending at c16r5. Fn entries for the
 * arrows are set again under their new places, and c14r4 is blanked.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj069_qv304_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c13r0:F13 Up:_ c15r4:Up RAlt:_ Fn:RAlt Menu:Fn RCtl:Menu Left:RCtl Down:Left Right:Down c16r5:Right',
  fn: `
    F1:@70 F2:@6F F3:LWin+Tab F4:@194 F5:@221 F6:LWin+LSh+S F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Minus:_ Equal:_
    Home:_ W:_ Del:13,5,1 End:13,8 A:10,5,1 S:10,5 c14r4:_ Up:13,2,1 RCtl:_ Left:13,3,1 Down:13,2,2
  `,
} satisfies KeyboardVariant
