import type { KeyboardVariant } from '../model'
import like from './kv6602_dj_qv235_2m_1k_1k'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
} satisfies KeyboardVariant
