import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_1m_8k_kv1049es'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:_ @EA:@E9 @E9:@EA',
  fn: `
    Esc:10,13 F3:LWin+D F5:LWin+Dot F6:PrSc F7:LCtl+X F8:LCtl+C F9:LCtl+V F10:@B6 F11:@CD F12:@B5 1:14,0 2:14,0,1
    3:14,0,2 4:14,0,5 8:13,6 9:13,6,1 0:13,6,2 Back:10,8 U:Ins I:PrSc O:ScLk P:Pause PgUp:13,1 PgDn:13,5,1
    c16r5:13,3,2 Bksl:_ Enter:_ Home:_ Right:_
  `,
  mac: 'F5:LWin+LCtl+Space F6:LWin+LSh+3 F7:LWin+X F8:LWin+C F9:LWin+V LWin:_',
} satisfies KeyboardVariant
