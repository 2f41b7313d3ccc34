import type { KeyboardVariant } from '../model'
import like from './kv5088_qj078_qj031_qv393_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c13r0:Del 19,1:_ 19,1,1:_ Bksl:_ Del:End 19,1,3:_ c12r3:Hash c1r4:IsoBksl',
  fn: `
    Esc:10,27 Del:10,12 Grave:13,6,128 P:_ c13r2:_ End:_ @E2:_ A:13,8,3 Hash:13,5,1 C:0,0,3 Space:10,2 Caps:_ Q:_ E:_
    X:_ R:_
  `,
} satisfies KeyboardVariant
