import type { KeyboardVariant } from '../model'
import like from './kv6602_qj019_qv041_3m_1k_1k'

// The keys are known, their places in the matrix are not: these are the places of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  like,
  keys: 'RCtl:Menu',
} satisfies KeyboardVariant
