/*
 * Selects another protocol family and puts Ins and Del at c13r0 and c14r0, while their former keys
 * become Home and End.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv190_8k_dm'

export default {
  family: 'WangBaResetKeyboardProtocol',
  like,
  keys: 'c13r0:Ins c14r0:Del @EA:_ Ins:Home @E9:_ Del:End @E2:_ IsoBksl:_ RAlt:_',
  fn: 'Del:10,12 Home:_ End:_ L:13,8,1 Semi:13,8,2 Quote:13,8,3 Enter:13,8 PgUp:13,1,3,1 c9r5:_ RCtl:13,1',
  mac: 'F3:@2A0 F4:@29F F5:F5 F6:F6 LWin:_',
} satisfies KeyboardVariant
