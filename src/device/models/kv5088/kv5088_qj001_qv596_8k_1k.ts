/*
 * Runs the imported layout on another protocol family, without five Fn bindings.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qv143_3m_8k'

export default {
  family: 'WangBaResetKeyboardProtocol',
  like,
  fn: 'Q:_ W:_ E:_ R:_ RAlt:_',
} satisfies KeyboardVariant
