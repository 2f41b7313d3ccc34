import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv569_1m_8k_kv1049es'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:PgUp End:PgDn PgUp:Home PgDn:_',
  fn: 'F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Back:10,12 O:_',
  mac: 'F3:@29F F4:@2A0',
} satisfies KeyboardVariant
