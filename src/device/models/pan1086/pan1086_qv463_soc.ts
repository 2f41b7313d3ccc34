/*
 * 19,3:19,3 repeats the new key's action on Fn, where its slot is otherwise empty.
 */
import type { KeyboardVariant } from '../model'
import like from './pan1086_qv354_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'PgUp:PgDn PgDn:_ 10,9:19,3',
  fn: '19,3:19,3',
  mac: 'F1:@70 F2:@6F F3:@2A0 F5:LWin+Space F6:RWin+LSh+4 LWin:_',
} satisfies KeyboardVariant
