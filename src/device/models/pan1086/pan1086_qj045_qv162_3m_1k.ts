/*
 * Removes keys from its base, some named by their action: 13,2,1:_ empties the first slot holding
 * 13,2,1. In fn, "_" clears inherited actions.
 */
import like from '../kv5088/kv5088_ulverton_qv417_3m_8k_8k'
import type { KeyboardVariant } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:_ c14r0:Del @E9:_ 13,2,1:_ @EA:_ 13,2,2:_ 10,14:_ RCtl:_',
  fn: 'F9:_ F10:_ F11:_ F12:_ Back:10,8 Tab:10,5 I:_ P:_ Caps:10,5,1 L:10,9 End:_ Space:_ RAlt:_ c11r5:_',
  mac: 'F3:@29F F4:LWin+Space F5:0,0,3 F6:0,0,3 C:_ M:_ Comma:_ Dot:_',
} satisfies KeyboardVariant
