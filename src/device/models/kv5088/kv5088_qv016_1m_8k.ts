/*
 * Makes the like table ISO by blanking Bksl and adding Hash and IsoBksl, and puts PgUp, PgDn and
 * End where Ins, PgUp and PgDn were.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv461_dm_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:PrSc Bksl:_ Ins:PgUp c12r3:Hash PgUp:PgDn c1r4:IsoBksl PgDn:End',
  fn: 'F4:LWin+E Equal:13,5,1 Tab:10,12 Q:10,5,3 W:_ Y:_ U:_ I:_ O:_ PgUp:_ PgDn:_ M:_',
  mac: 'F3:LCtl+Up+_ F4:@2A0 LWin:LAlt',
} satisfies KeyboardVariant
