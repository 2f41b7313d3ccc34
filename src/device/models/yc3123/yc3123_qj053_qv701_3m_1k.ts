/*
 * Moves LWin to c1r5 and LAlt onto LWin's place; fn follows, with 10,3 on LWin and LAlt blanked.
 */
import type { KeyboardVariant } from '../model'
import like from '../yc500/yc500_qv547_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'IsoBksl:_ c1r5:LWin LWin:LAlt LAlt:_ RAlt:_ Menu:RAlt RCtl:Menu c13r5:RCtl',
  fn: 'Back:10,9 LWin:10,3 LAlt:_',
  mac: 'F1:@70 F2:@6F F3:@29F F4:@2A0 F5:F5 F6:F6 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardVariant
