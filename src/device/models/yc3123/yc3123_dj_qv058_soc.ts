import type { KeyboardVariant } from '../model'
import like from './yc3123_qv164_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: '19,1,4:_',
  fn: 'Tab:13,5,1 Bksl:_ PgUp:Ins Enter:13,1 PgDn:Home RSh:ScLk LCtl:_ RCtl:10,8',
  mac: 'F5:0,0,3 F6:0,0,3 PgUp:_ PgDn:_ RSh:_',
} satisfies KeyboardVariant
