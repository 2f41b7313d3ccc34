import type { KeyboardVariant } from '../model'
import like from './yc3123_yc_qv687_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: '@E2:_ c18r0:@EA c19r0:23,1,2 Ins:Del @E9:_ c18r1:@E9 c19r1:23,1,1 Del:Ins @EA:_ c18r2:@E2 c19r2:23,2 Hash:_',
  fn: 'Minus:13,8,1,2 Equal:13,8,1,1 Back:10,8 Del:13,8 P:_ Bksl:23,0 Ins:10,9 S:_ Z:_ X:_ C:_ V:_ B:_ M:10,5,1',
  mac: 'F4:10,24 F5:0,0,3 F6:0,0,3 F:_ LWin:_',
} satisfies KeyboardVariant
