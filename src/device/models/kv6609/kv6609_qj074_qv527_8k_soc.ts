import type { KeyboardVariant } from '../model'
import like from './kv6609_qj003_qv754_3m_8k_8k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Home:_ 13,1:_ PgUp:Ins 13,2,1:_ PgDn:PgUp 13,2,2:_ Hash:_ End:PgDn IsoBksl:_ Fn:RCtl RCtl:Fn',
  fn: `
    Esc:10,2 F4:LWin+D F5:@183 F6:@CD F8:@B5 F9:@E2 F10:@EA F11:@E9 F12:LWin+Space 1:_ 2:_ 3:_ 4:_ Equal:10,8
    Back:13,5,1 Ins:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 O:10,5,1 P:10,5 Bksl:_ PgUp:19,4 Enter:_ PgDn:19,2
    LCtl:19,4,1 Space:_ Fn:_
  `,
  mac: 'F3:LCtl+Up F4:LWin+M F5:@183 F6:@CD F12:LCtl+Space+_',
} satisfies KeyboardVariant
