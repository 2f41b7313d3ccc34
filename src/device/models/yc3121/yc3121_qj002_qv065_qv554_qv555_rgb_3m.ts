import type { KeyboardVariant } from '../model'
import like from './yc3121_qj002_qv065_qv066_085_rgb_3m'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'CommonKbYc500',
  like,
} satisfies KeyboardVariant
