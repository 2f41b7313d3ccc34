/*
 * Selects another protocol family for the imported layout, clears three Fn bindings and replaces
 * media entries on mac.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qj001_qj023_qv473_8k_1k_3m'

export default {
  family: 'WangBaResetKeyboardProtocol',
  like,
  fn: 'U:_ A:_ S:_',
  mac: 'F3:LCtl+Up F4:18,0,226,44 F5:LCtl+Down F6:LWin+Space F7:@B6 F9:@B5 LWin:_',
} satisfies KeyboardVariant
