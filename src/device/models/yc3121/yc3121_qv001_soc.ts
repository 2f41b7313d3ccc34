import type { KeyboardVariant } from '../model'
import like from './yc3121_qv387_soc'

export default {
  family: 'CommonKbYc500',
  own: { MAXSPEED: 4, sideLightDazzles: true },
  like,
  keys: `
    PrSc:Del Del:Home c15r0:End c16r0:PgUp c17r0:PgDn Ins:NumLk c15r1:NDiv c16r1:NMul c17r1:NSub PgUp:N7 c15r2:N8
    c16r2:N9 c17r2:NAdd PgDn:N4 c15r3:N5 c16r3:N6 End:N1 c15r4:N2 c16r4:N3 c17r4:NEnt c15r5:N0 c16r5:NDot
  `,
  fn: 'Del:10,2 Home:13,1 End:13,5,1 PgUp:10,9 NumLk:_ O:Ins P:PrSc LBr:ScLk RBr:Pause N7:_ N4:_',
} satisfies KeyboardVariant
