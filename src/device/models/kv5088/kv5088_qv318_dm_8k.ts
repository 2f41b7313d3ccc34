import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv051_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  mac: 'F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A LWin:10,3',
} satisfies KeyboardVariant
