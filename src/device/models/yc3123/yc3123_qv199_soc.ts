/*
 * Adapts a kv6602 layout with orangePalette; RAlt:RAlt in fn gives the plain key, as F5:F5 and
 * F6:F6 do in mac.
 */
import like from '../kv6602/kv6602_qv199_soc'
import type { KeyboardVariant } from '../model'
import { orangePalette } from '../own-values'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: orangePalette },
  like,
  fn: 'L:10,9 RAlt:RAlt RCtl:10,2 Left:13,5,0,2 Right:13,5,0,1',
  mac: 'F3:@29F F4:LWin+Space F5:F5 F6:F6',
} satisfies KeyboardVariant
