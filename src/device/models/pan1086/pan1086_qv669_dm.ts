/*
 * Reuses the imported layout with the Fn actions of Q, W, E and R cleared.
 */
import type { KeyboardVariant } from '../model'
import like from './pan1086_qv354_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  fn: 'Q:_ W:_ E:_ R:_',
} satisfies KeyboardVariant
