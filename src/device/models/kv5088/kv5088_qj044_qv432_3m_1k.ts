import type { KeyboardVariant } from '../model'
import like from './kv5088_qv362_8k_1k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Ins Del:Home End:Del @E9:@EA @EA:@E9 Fn:RAlt RCtl:Fn c11r5:RCtl',
  fn: `
    5:14,0,6 Back:13,5,1 Home:_ Tab:_ Y:PrSc U:ScLk Bksl:_ H:Pause J:Ins Enter:10,12 Z:8,0,4 X:8,0,4,1 C:8,0,4,2 N:End
    LAlt:_ 1:_ 2:_ 3:_ 4:_
  `,
} satisfies KeyboardVariant
