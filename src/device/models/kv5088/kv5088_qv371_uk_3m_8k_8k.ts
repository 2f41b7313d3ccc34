import type { KeyboardVariant } from '../model'
import like from './kv5088_qj056_qv721_80_8k_8k_3m'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '0,0,2:Ins 0,0,3:Del Bksl:_ Del:End c12r3:Hash c1r4:IsoBksl RAlt:_',
  fn: 'Del:13,8 Grave:10,5,3 End:_ PgUp:13,1,3,1 Z:13,6 X:13,6,1 C:13,6,2 V:13,6,128 M:Menu Space:10,34',
  mac: 'F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 LWin:10,3',
} satisfies KeyboardVariant
