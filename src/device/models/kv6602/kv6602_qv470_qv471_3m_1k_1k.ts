import like from '../kv6609/kv6609_qv027_v7_us_8k_8k_3m'
import type { KeyboardVariant } from '../model'
import { coralPalette } from '../own-values'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { COMMONCOLOR: coralPalette },
  like,
  keys: '@CD:_ @E9:_ 19,1,1:_ Home:Ins @EA:_ 19,1:_ RAlt:_',
  fn: 'Del:10,12 c14r0:_ 5:_ Equal:10,8 Ins:13,1 Bksl:_ J:_ Enter:_ Z:10,5,3 X:_ C:_ N:Home M:End Space:_',
  mac: 'F3:F11 F5:13,2,2 F6:13,2,1',
} satisfies KeyboardVariant
