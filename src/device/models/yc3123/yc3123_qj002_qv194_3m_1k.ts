import type { KeyboardVariant } from '../model'
import like from './yc3123_qj002_qv194_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: 'Esc:_ 5:14,0,6 Tab:_ U:_ O:Pause PgDn:13,5 J:PrSc K:Del L:Ins Enter:10,9 LAlt:10,3',
  mac: 'LAlt:_',
} satisfies KeyboardVariant
