import type { KeyboardVariant } from '../model'
import like from './yc3123_qv546_soc'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  fn: 'Tab:_ O:Pause Bksl:13,1 Enter:_ PgUp:13,5 PgDn:13,5,1 Space:10,8',
} satisfies KeyboardVariant
