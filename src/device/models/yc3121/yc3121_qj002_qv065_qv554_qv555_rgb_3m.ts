import type { KeyboardVariant } from '../model'
import like from './yc3121_qj002_qv065_qv066_085_rgb_3m'

// Which key this keyboard has is known, not where its matrix holds it: the places are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
} satisfies KeyboardVariant
