/*
 * Adapts a kv5088 layout: RAlt takes Fn's place and Fn takes RCtl's, while mac gives F1 to F12 on
 * 1 to Equal.
 */
import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj037_qv198_dm_8k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'c14r0:@E2 @EA:@E9 13,2,2:_ @E9:@EA 13,2,1:_ c12r2:IsoBksl @E2:_ 10,12:_ c1r3:Hash RAlt:_ Fn:RAlt RCtl:Fn',
  fn: `
    Back:10,8 @E2:@E2 Tab:10,19 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:10,2 P:_ LBr:_ RBr:_ Bksl:_ Del:13,1 A:10,5,3
    PgUp:13,5 M:_ PgDn:13,5,1 Space:10,9 Fn:_
  `,
  mac: '1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 C:10,13 LWin:_',
} satisfies KeyboardVariant
