/*
 * Empties twenty-one keys of its base and keeps the other layers; a name not found there throws.
 */
import type { KeyboardVariant } from '../model'
import like from './pan1086_qj006_qv014_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: `
    @E2:_ @EA:_ @E9:_ NumLk:_ NDiv:_ @192:_ NMul:_ NSub:_ NAdd:_ N4:_ N5:_ N6:_ N7:_ N8:_ N9:_ N1:_ N2:_ N3:_ N0:_
    NDot:_ NEnt:_
  `,
} satisfies KeyboardVariant
