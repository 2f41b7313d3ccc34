/*
 * Blanks the base's Fn entries on 1 to 4, A and Space, then gives A its 10,5 back for the Mac
 * only.
 */
import type { KeyboardVariant } from '../model'
import { modesWithoutMusic, steadyColours } from '../own-values'
import like from './kv5088_qj021_qv344_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { sideLightColours: steadyColours, sideLightModes: modesWithoutMusic },
  like,
  fn: '1:_ 2:_ 3:_ 4:_ A:_ Space:_',
  mac: 'A:10,5',
} satisfies KeyboardVariant
