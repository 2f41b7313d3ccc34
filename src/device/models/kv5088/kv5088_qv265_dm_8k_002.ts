/*
 * Keeps the keys and Fn layer of the like table and sets eight mac pairs to '_'.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj064_qv039_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  mac: 'LBr:_ RBr:_ Bksl:_ Semi:_ Quote:_ X:_ Comma:_ Dot:_',
} satisfies KeyboardVariant
