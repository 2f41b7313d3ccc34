/*
 * Rearranges the numpad of the like table and adds 19,1 codes in column 20.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv182_8k_8k_0001'

/**
 * NumLk:NDiv and NDiv:NumLk make a swap only if the left side means the key in the like table, not
 * the result of an earlier pair.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: `
    NumLk:NDiv N9:NMul NEnt:N3 @E9:@EA c20r0:19,1 NDiv:NumLk NAdd:NSub N0:NDot @B5:_ @EA:@E9 c20r1:19,1,1 NMul:N7
    N5:N8 NDot:NEnt @B6:_ c20r2:19,1,3 NSub:N5 N6:N9 N7:N2 N2:N6 N8:N0 N3:NAdd
  `,
  fn: 'NDiv:_ N3:_ Back:10,12 NumLk:10,17,1 NEnt:0,0,1 F:10,13 N5:_ NAdd:19,4,1',
  mac: 'LWin:LAlt',
} satisfies KeyboardVariant
