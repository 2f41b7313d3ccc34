import type { KeyboardVariant } from '../model'
import like from './yc3121_qv544_soc'

export default {
  family: 'CommonKbYc500',
  own: { MAXSPEED: 7, lightPause: 100 },
  like,
  keys: 'c1r4:IsoBksl',
} satisfies KeyboardVariant
