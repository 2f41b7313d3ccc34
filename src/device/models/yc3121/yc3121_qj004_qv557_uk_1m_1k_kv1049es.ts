/*
 * Fills the two empty places of the imported layout with British keys, drops Bksl, and takes its
 * side light colours from the shared steadyColours.
 */
import type { KeyboardVariant } from '../model'
import { steadyColours } from '../own-values'
import like from './yc3121_qj004_qv095_1m_1k_v300'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { sideLightColours: steadyColours },
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
} satisfies KeyboardVariant
