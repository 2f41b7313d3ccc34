/*
 * Sets its own side light colours, leaves music out of the side light modes, and blanks Fn on U
 * and A.
 */
import type { KeyboardVariant } from '../model'
import { modesWithoutMusic, steadyColours } from '../own-values'
import like from './kv5088_qj021_qv218_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { sideLightColours: steadyColours, sideLightModes: modesWithoutMusic },
  like,
  fn: 'U:_ A:_',
  mac: '',
} satisfies KeyboardVariant
