import type { KeyboardVariant } from '../model'
import like from './kv5088_qj017_qv078_d_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    PrSc:Pause ScLk:PgUp Pause:PgDn 19,3,1:19,3,2 Ins:PrSc Home:ScLk 19,3,2:19,3,1 Del:Ins End:Home PgUp:Del PgDn:End
    c13r4:Up Up:_
  `,
  fn: `
    F3:LWin+D F4:10,25,227,43 F5:LWin+Dot F6:PrSc PrSc:_ ScLk:_ Ins:PrSc Home:19,0 End:10,27 Up:13,2,1 c14r4:_
    RCtl:13,3,1
  `,
  mac: 'F3:LWin+D F5:LWin+Dot F6:PrSc LWin:10,3',
} satisfies KeyboardVariant
