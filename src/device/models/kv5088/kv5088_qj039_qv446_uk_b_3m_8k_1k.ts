import type { KeyboardVariant } from '../model'
import like from './kv5088_qj039_qv446_soc'

// Assumed: all of its keys, which are those of the American version, with the British ones in their usual places.
export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
} satisfies KeyboardVariant
