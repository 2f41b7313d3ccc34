/*
 * Strips the base's number-pad keys, except that NDiv, N8, N5 and NAdd are reused for other codes.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qj018_qv311_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: `
    @B6:_ @CD:@EA @B5:_ @E9:_ NumLk:_ NDiv:@E9 NMul:_ @EA:_ N7:_ N8:19,1 N9:_ @E2:_ N4:_ N5:19,1,1 N6:_ N1:_ N2:_ N3:_
    NAdd:19,1,3 NSub:_ N0:_ NDot:_ NEnt:_
  `,
  mac: 'F5:0,0,3 F6:0,0,3 LAlt:10,3',
} satisfies KeyboardVariant
