/*
 * Gives the base British keys, one new LCtl entry, and Mac entries for 5, 6 and Y.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv038_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl',
  fn: 'LCtl:10,24',
  mac: '5:0,0,3 6:0,0,3 Y:_',
} satisfies KeyboardVariant
