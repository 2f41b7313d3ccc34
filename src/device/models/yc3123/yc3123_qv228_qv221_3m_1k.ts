/*
 * Changes just F1 and F2 in mac on its base.
 */
import type { KeyboardVariant } from '../model'
import like from './yc3123_qv221_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  mac: 'F1:@70 F2:@6F',
} satisfies KeyboardVariant
