/*
 * Drops Del from the top row, so its Fn entry is cleared as c13r0, and rearranges the navigation
 * keys with new entries.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv093_rt001_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:_ Home:Ins PgUp:Home End:Del PgDn:End c14r3:PgUp c15r3:PgDn',
  fn: 'c13r0:_ Equal:ScLk Back:_ Ins:13,1 Q:_ W:_ E:_ R:_ Bksl:_ Del:13,5,1 Enter:_',
  mac: 'F3:@29F F4:@2A0 F5:10,23 F6:RWin+LSh+4',
} satisfies KeyboardVariant
