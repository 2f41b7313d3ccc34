/*
 * Differs from the base on Fn+Back, with 10,9 instead of 10,12.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv656_qv657_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Back:10,9',
  mac: '',
} satisfies KeyboardVariant
