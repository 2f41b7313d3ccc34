/*
 * Keeps the imported model's keys and Fn layer, clearing LWin on mac alone.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_kerrowen_qv567_3m_8k_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  mac: 'LWin:_',
} satisfies KeyboardVariant
