/*
 * Turns Home into Ins and gives F3 to F6 mac entries of their own.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv206_8k_001'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Home:Ins',
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardVariant
