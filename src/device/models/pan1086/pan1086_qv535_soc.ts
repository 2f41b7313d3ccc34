import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qv240_soc_8k'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'Home:_ @E9:_ End:Ins @EA:_ c1r5:LWin LWin:LAlt LAlt:_ Fn:RAlt RCtl:Fn c11r5:RCtl',
  fn: `
    F4:LWin+D F5:@183 F6:@B6 F7:@CD F8:@B5 F9:@E2 F10:@EA F11:@E9 F12:LWin+Space Del:10,9 c14r0:_ Equal:10,8 Back:13,5,1
    Ins:13,1 PgUp:Home PgDn:End M:_ LWin:10,3 LAlt:_ Left:13,3,1 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:18,0,227,16 F7:@CD F8:@B5 F9:@E2 F12:LCtl+Space+_ LWin:_',
} satisfies KeyboardVariant
