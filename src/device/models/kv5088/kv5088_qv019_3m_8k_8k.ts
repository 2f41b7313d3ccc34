import type { KeyboardVariant } from '../model'
import like from './kv5088_qv019_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@EA:@E9 @E9:@EA',
  fn: 'F4:10,33,226,43 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5',
  mac: 'F4:10,33,227,43 F6:RWin+LSh+4',
} satisfies KeyboardVariant
