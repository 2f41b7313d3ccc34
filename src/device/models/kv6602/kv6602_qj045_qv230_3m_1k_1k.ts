import type { KeyboardVariant } from '../model'
import like from './kv6602_dj_qv235_2m_1k_1k'

// Which key this keyboard has is known, not where its matrix holds it: the places are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
} satisfies KeyboardVariant
