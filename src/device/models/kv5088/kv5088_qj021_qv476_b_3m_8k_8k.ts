/*
 * Restates the base's side light values, adds RSh on Fn, and replaces F5 and F6 with 0,0,3 on a
 * Mac.
 */
import type { KeyboardVariant } from '../model'
import { modesWithoutMusic, steadyColours } from '../own-values'
import like from './kv5088_qj021_qv344_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { sideLightColours: steadyColours, sideLightModes: modesWithoutMusic },
  like,
  fn: 'RSh:10,24,1',
  mac: 'F5:0,0,3 F6:0,0,3',
} satisfies KeyboardVariant
