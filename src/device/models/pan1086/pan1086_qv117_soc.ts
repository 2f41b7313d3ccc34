/*
 * Names in fn are looked up in the changed layout, so Del:Ins applies to Del's new place, c14r0.
 */
import type { KeyboardVariant } from '../model'
import like from '../yc3123/yc3123_qj019_qv337_v2_3m_1k'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'Del:_ c14r0:Del Hash:_',
  fn: 'c13r0:_ Del:Ins Back:10,9 P:10,7 LBr:13,8,5 RBr:13,8,6 A:_ S:_ Semi:13,8,8 Quote:13,8,7',
  mac: 'Esc:10,13 F3:RWin+LSh+4 F:10,13 LWin:10,3',
} satisfies KeyboardVariant
