import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv247_1m_8k'

// A part of the Fn layer is taken from a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    Del:PrSc PrSc:ScLk Home:Ins PgUp:Home Bksl:Yen End:Del PgDn:End c12r3:Hash c14r3:PgUp c15r3:PgDn RSh:Ro c13r4:RSh
    c3r5:NConv Space:_ c7r5:Space c8r5:Conv c9r5:Kana
  `,
  fn: 'Back:10,8 Ins:19,2 Home:19,0 Tab:_ Yen:_ Del:_ End:10,27 Caps:13,9 A:13,9,3 S:_ X:10,12 Space:10,2 RAlt:_',
  mac: 'F3:LCtl+Up F4:18,0,226,44 F5:LCtl+Down F6:LWin+Space F7:@B6 F9:@B5 LWin:_',
} satisfies KeyboardVariant
