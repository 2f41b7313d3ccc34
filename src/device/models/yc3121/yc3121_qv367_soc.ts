import type { KeyboardVariant } from '../model'
import like from './yc3121_qv518_qv519_soc'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Del:18,0 PgUp:PrSc PgDn:10,32 @CD:13,1 Bksl:_ @E9:NAdd c12r3:Bksl NAdd:_ @EA:NEnt NEnt:_',
  fn: `
    F4:@221 F5:@194 F6:2,2 F10:@E2 F11:@EA F12:@E9 18,0:_ PrSc:_ 10,32:_ 13,1:10,12 1:13,6 2:13,6,1 3:13,6,2 4:13,6,3
    5:13,6,4 Back:Del Q:_ W:10,10 E:_ R:_ I:14,0 O:14,0,1 P:14,0,2 LBr:13,5,1 RBr:ScLk N7:_ N9:_ Enter:10,8 N1:_ N3:_
    N0:_ NDot:_
  `,
} satisfies KeyboardVariant
