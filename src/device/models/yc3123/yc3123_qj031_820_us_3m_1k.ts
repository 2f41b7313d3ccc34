/*
 * Takes every key and code from the UK layout without a change.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qj031_820_uk_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
} satisfies KeyboardVariant
