import type { KeyboardVariant } from '../model'
import like from './yc3123_qj004_qv256_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'PrSc:_ ScLk:_ @192:Del @EA:Ins @E9:PgUp @E2:PgDn Ins:_ Home:_ Del:_ End:_ Pause:_ PgUp:_ PgDn:_ Menu:_',
  fn: `
    c14r0:_ c15r0:_ Del:13,1,3,1 Ins:10,12 PgUp:Home PgDn:End Minus:_ Equal:_ c14r1:_ c15r1:_ I:PrSc O:ScLk P:Pause
    c14r2:_ c15r2:_ M:Menu RSh:13,5,1 RAlt:13,5 RCtl:13,1
  `,
  mac: 'F5:F5 F6:F6',
} satisfies KeyboardVariant
