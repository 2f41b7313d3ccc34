import type { KeyboardVariant } from '../model'
import american from './kv5088_qj013_1m_8k_kv1049e'

// Assumed: all of its keys, which are those of the American version, with the British ones in their usual places.
export default { ...american, keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl' } satisfies KeyboardVariant
