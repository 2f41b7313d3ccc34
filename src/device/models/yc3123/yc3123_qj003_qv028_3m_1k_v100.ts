import type { KeyboardVariant } from '../model'
import like from './yc3123_qj053_qv665_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: '@CD:@E2 @EA:@E9 @E9:@EA c13r2:Bksl Enter:_ Bksl:Enter RAlt:_',
  fn: `
    Del:_ PgUp:_ PgDn:_ Minus:13,3,1 Equal:13,3,2 Back:10,12 Bksl:13,1 A:10,5 S:10,5,1 RCtl:10,8 Left:13,5
    Right:13,5,1
  `,
  mac: 'F5:F5 F6:F6 LWin:10,3',
} satisfies KeyboardVariant
