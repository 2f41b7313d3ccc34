/*
 * Shifts LWin and LAlt one place along, so the Fn entry 10,3 is set on LWin and cleared from LAlt.
 */
import type { KeyboardVariant } from '../model'
import like from './kv5088_qv724_dm_8k_002'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c1r5:LWin LWin:LAlt LAlt:_',
  fn: 'LWin:10,3 LAlt:_ c16r5:13,3,2',
  mac: 'F3:LCtl+Up F4:10,24,227,43 F5:LWin+LCtl+Space F6:LWin+LSh+3 PgUp:_ LWin:_',
} satisfies KeyboardVariant
