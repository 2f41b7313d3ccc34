import type { KeyboardVariant } from '../model'
import like from './kv5088_qv461_dm_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Del:Ins Ins:Del',
  fn: 'Home:_ Ins:13,1 Del:_ PgUp:13,5,1 PgDn:10,12',
  mac: 'LWin:_',
} satisfies KeyboardVariant
