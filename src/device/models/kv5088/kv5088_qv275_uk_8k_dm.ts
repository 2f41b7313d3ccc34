/*
 * Makes the like table ISO, with Hash at c12r3 and IsoBksl at c1r4. As Bksl is gone, fn clears
 * c13r2 by position and gives 13,5,1 to Hash; F9 to F12 all get 8,0,3.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_ulverton_qv417_3m_8k_8k'

export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  like,
  keys: '@E9:@EA 13,2,1:_ @EA:@E9 13,2,2:_ Bksl:_ 10,14:@E2 c12r3:Hash c1r4:IsoBksl LWin:_ LAlt:LWin c3r5:LAlt',
  fn: `
    F9:8,0,3 F10:8,0,3 F11:8,0,3 F12:8,0,3 E:_ R:_ T:_ Y:_ U:_ I:PrSc P:Ins c13r2:_ Hash:13,5,1 c1r5:_ LWin:10,3
    Space:_
  `,
  mac: 'F5:_ F6:_ LWin:_',
} satisfies KeyboardVariant
