import type { KeyboardVariant } from '../model'
import like from './kv5088_qv390_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'A:_ S:_',
  mac: 'F4:LWin+Tab F6:RWin+LSh+4 LWin:10,3',
} satisfies KeyboardVariant
