/*
 * Adds Space at c7r5 without removing the first, so Space#2 is needed to bind the second one.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv188_1m_16k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c16r0:13,2,2 Ins:Home c16r1:13,2,1 c16r2:13,1 c7r5:Space',
  fn: 'PgDn:8,0,3 Space:10,4 Space#2:10,4',
  mac: 'S:ScLk',
} satisfies KeyboardVariant
