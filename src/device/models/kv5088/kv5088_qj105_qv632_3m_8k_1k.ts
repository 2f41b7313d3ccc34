import type { KeyboardVariant } from '../model'
import like from './kv5088_qj056_qv721_80_8k_8k_3m'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '0,0,2:PrSc 0,0,3:Ins Del:End c8r5:Del',
  fn: 'F4:@221 F5:@192 F6:LWin+I End:_ Up:13,2,1 Del:13,5,1 Left:13,3,1 Down:13,2,2 Right:13,3,2',
  mac: 'F4:LWin+Space F5:RWin+LSh+4 F6:18,0,227,44',
} satisfies KeyboardVariant
