import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv051_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E9:@EA c16r0:13,2,2 @EA:@E9 c16r1:13,2,1 c16r2:13,1 13,2,1:_ 13,2,2:_ Space:_ c7r5:Space',
  fn: '1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Minus:_ Equal:_ c6r5:_ Space:10,4 RCtl:10,8',
  mac: 'F3:@29F',
} satisfies KeyboardVariant
