/*
 * Shifts LWin and LAlt one key along from the imported layout.
 */
import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj004_qv085_3m_1k_soc'

/**
 * Fn actions stay with the place, so c1r5 is cleared and 10,3 is set again for the moved LWin.
 */
export default {
  family: 'Yc3121V300KeyboardProtocol',
  like,
  keys: 'c12r3:Hash c1r4:IsoBksl LWin:_ LAlt:LWin c3r5:LAlt',
  fn: 'F3:@192 F4:@194 1:_ 2:_ 3:_ 4:_ 5:_ Back:_ Ins:_ Del:13,1,4 Slash:13,5 c1r5:_ LWin:10,3',
  mac: 'F3:@2A0 F4:@29F F5:F5 F6:F6 LWin:_',
} satisfies KeyboardVariant
