import type { KeyboardVariant } from '../model'
import like from './kv5088_qv612_qv189_3m_8k_8k'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '19,3,2:13,2,2 Home:Ins 19,3,1:13,2,1 PgUp:End @CD:@E2 19,3,3:13,1 PgDn:PgUp c14r4:PgDn',
  fn: 'F1:@194 F2:@223 F3:@192 F4:@183 F9:@E2 F10:@EA F11:@E9 F12:@18A',
  mac: 'F5:F5 F6:F6 LWin:_',
} satisfies KeyboardVariant
