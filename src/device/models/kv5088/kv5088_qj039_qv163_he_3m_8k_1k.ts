/*
 * Keeps the imported layout and clears LWin on the mac layer.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qj015_qv031_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  mac: 'LWin:_',
} satisfies KeyboardVariant
