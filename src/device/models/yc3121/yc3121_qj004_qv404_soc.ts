import type { KeyboardVariant } from '../model'
import like from './yc3121_qj004_qv492_3m_soc_rgb_v100'

export default {
  family: 'CommonKbYc500',
  like,
  keys: '@E9:@EA @EA:@E9 c11r5:RCtl',
  fn: 'F3:@192 F4:@194 @E2:19,3 Grave:10,5,3 Ins:19,0 Bksl:19,2 Space:19,4 RAlt:_ RCtl:13,1',
} satisfies KeyboardVariant
