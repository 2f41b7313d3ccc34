/*
 * The palette is repeated because expandModel reads own from this object, not from the base.
 */
import type { KeyboardVariant } from '../model'
import { purplePalette } from '../own-values'
import like from './pan1086_qv187_uk_dm'

export default {
  family: 'Pan1086KeyboardProtocol',
  own: { COMMONCOLOR: purplePalette },
  like,
  fn: 'Del:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5',
} satisfies KeyboardVariant
