/*
 * Reworks the bottom row of a kv5088 layout: LWin moves to c1r5, LAlt takes LWin's place and Fn
 * takes RCtl's.
 */
import like from '../kv5088/kv5088_qv206_8k_001'
import type { KeyboardVariant } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: `
    Home:_ c14r0:Ins @EA:_ c18r0:@E2 @E9:_ c18r1:@E9 @E2:_ c18r2:@EA c12r3:Hash c1r5:LWin LWin:LAlt LAlt:_ Fn:_
    RCtl:Fn c11r5:RCtl
  `,
  fn: 'PgUp:10,9 LWin:10,3 LAlt:_',
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardVariant
