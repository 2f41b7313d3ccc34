import like from '../kv6609/kv6609_qj044_qv664_8k_8k_3m'
import type { KeyboardVariant } from '../model'
import { orangePalette } from '../own-values'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { DAZZLE: 8, NORMAL: 7, COMMONCOLOR: orangePalette },
  like,
  fn: 'Back:10,9 LSh:10,12',
} satisfies KeyboardVariant
