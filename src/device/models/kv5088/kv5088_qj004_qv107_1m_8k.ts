/*
 * Puts Del at c13r0, with Home and End in place of Ins and Del. Ins stays reachable through Fn+J.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj004_qv227_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c13r0:Del @E9:_ Ins:Home @EA:_ Del:End @E2:_',
  fn: 'Del:10,12 Home:_ End:13,1,4 J:Ins PgUp:_ Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 PgDn:_ RCtl:13,1',
  mac: 'F3:@29F',
} satisfies KeyboardVariant
