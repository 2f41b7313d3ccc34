import type { KeyboardVariant } from '../model'
import like from './yc3121_qv387_soc'

// Assumed: all of its keys, which are those of a like keyboard, with the British ones in their usual places.
export default {
  family: 'CommonKbYc500',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
} satisfies KeyboardVariant
