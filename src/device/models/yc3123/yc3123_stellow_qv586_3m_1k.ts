/*
 * Shifts Fn, RCtl and the arrows along the bottom row of its base. fn uses the names that keys
 * sets, such as Pause for c14r0.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qj019_qv337_v2_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: `
    Del:ScLk c14r0:Pause Home:Del PgUp:Home Hash:_ PgDn:PgUp End:PgDn c8r5:RAlt RAlt:Fn Fn:RCtl RCtl:Left Left:Down
    Down:Right Right:End
  `,
  fn: `
    F6:@223 ScLk:_ Pause:13,1 Back:10,9 Del:Ins LBr:_ RBr:_ Home:13,5,1 Semi:_ Quote:_ PgUp:13,5 PgDn:13,8,3 Fn:_
    Left:13,3,1 Down:13,2,2 Right:13,3,2 End:_
  `,
  mac: 'F3:RWin+LSh+4',
} satisfies KeyboardVariant
