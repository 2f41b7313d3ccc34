import type { KeyboardVariant } from '../model'
import like from './yc3121_qj002_qv065_qv066_085_rgb_3m'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'c13r0:Del Del:10,12 @EA:@E9 @E9:@EA 19,3:_ RCtl:_',
  fn: 'K:_ Space:_',
} satisfies KeyboardVariant
