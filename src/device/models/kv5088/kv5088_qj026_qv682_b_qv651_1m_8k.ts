/*
 * Keeps the imported layout, with new Fn entries for Tab and End and mac entries for five F keys.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj026_qv247_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: 'Tab:10,24 End:13,9',
  mac: 'F3:LCtl+Up F4:18,0,227,44 F5:LCtl+Down F6:LWin+Space F7:@B6 F9:@B5',
} satisfies KeyboardVariant
