import type { KeyboardVariant } from '../model'
import like from './pan1086_qj002_qv343_soc'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'Del:_ @EA:@E9 Home:Del @E9:@EA PgUp:Home PgDn:PgUp c14r4:PgDn c9r5:RAlt',
  fn: 'F1:@194 F2:@18A F3:@223 F5:@227 F6:@183 Back:10,8 Del:_ Home:13,5,1 Enter:10,9 LWin:10,3',
  mac: '',
} satisfies KeyboardVariant
