/*
 * Puts Grave in place of Esc, and moves the inherited Fn codes 13,1 and 13,5,1 from Bksl and Enter
 * to Ins and Del.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj032_qv094_he_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E9:@EA Esc:Grave @EA:@E9',
  fn: `
    1:@70 2:@6F 3:LWin+Tab 4:LWin+E 5:@18A 6:@223 7:@B6 9:@B5 Back:10,8 Ins:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5
    Bksl:_ Del:13,5,1 Enter:_ PgUp:10,12 LCtl:_
  `,
  mac: '3:LCtl+Up 5:F5 6:F6',
} satisfies KeyboardVariant
