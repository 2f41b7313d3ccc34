import like from '../kv5088/kv5088_qj069_qv304_1m_8k'
import type { KeyboardVariant } from '../model'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'c13r0:PrSc PrSc:ScLk ScLk:Pause Pause:_ PgUp:_ End:PgUp PgDn:_ c15r3:PgDn c15r4:End',
  fn: `
    Back:10,8 Ins:10,9 Home:_ W:_ O:ScLk Bksl:13,1 Del:_ PgUp:10,24 A:10,5 S:10,5,1 PgDn:8,0,3 c7r5:@EA c8r5:@E9
    c16r5:_
  `,
} satisfies KeyboardVariant
