import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj019_qv337_v2_3m_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'Del:PrSc c14r0:Del Home:Ins PgUp:Home Hash:_ PgDn:PgUp End:PgDn c15r4:End',
  fn: 'F6:@223 PrSc:_ Ins:Pause LBr:_ RBr:_ Home:13,5,1 Semi:_ Quote:_ PgDn:_ End:13,1 RAlt:_ RCtl:_',
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9',
} satisfies KeyboardVariant
