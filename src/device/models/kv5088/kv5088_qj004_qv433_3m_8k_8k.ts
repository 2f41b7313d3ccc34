/*
 * Places Del in the base's blank c13r0, then clears Del on Fn because that position carried ScLk.
 * Coded keys are removed.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj004_qv227_3m_8k_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c13r0:Del @E9:_ 19,3,1:_ Ins:Home @EA:_ 19,3,2:_ Del:End @E2:_ 19,3,3:_',
  fn: 'Del:_ End:13,1,4 J:Ins L:13,8,1 Semi:13,8,2 Quote:13,8,3 Enter:13,8 PgUp:_ PgDn:_ Space:10,16',
  mac: 'F3:@29F',
} satisfies KeyboardVariant
