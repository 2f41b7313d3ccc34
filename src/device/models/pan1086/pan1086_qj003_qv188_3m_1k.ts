import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj001_qj023_qv473_8k_1k_3m'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'c13r0:Del Del:_ c15r0:@EA 13,3,1:_ Home:Ins @E2:@E9 13,3,2:_ @E9:@E2 @EA:_ 13,2,1:_ c11r5:RCtl 13,2,2:_',
  fn: `
    F3:@194 F5:@192 F6:@221 F7:@B6 F9:@B5 F10:_ F11:_ F12:_ Del:10,9 c14r0:_ Back:10,8 Ins:_ Tab:_ U:_ Bksl:_ End:_
    A:10,5,1 S:10,5 PgUp:13,1 PgDn:13,5,1 RAlt:_
  `,
} satisfies KeyboardVariant
