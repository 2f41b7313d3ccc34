import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv038_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'LWin:_ LAlt:LWin c3r5:LAlt',
  fn: 'c1r5:_ LWin:10,3',
  mac: 'Y:_ LWin:_',
} satisfies KeyboardVariant
