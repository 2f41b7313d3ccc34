import type { KeyboardVariant } from '../model'
import like from './yc3123_qj019_qv363_pro_3m_1k'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { COMMONCOLOR: [0xffffff, 0xff0000, 0xff8000, 0xffff00, 0x00ff00, 0x00ffee, 0x0000ff, 0x7700ff] },
  like,
  keys: 'c18r2:@E2',
  fn: 'Home:_ PgUp:_ Pause:_ LBr:13,1 RBr:13,5,1 Bksl:13,5',
} satisfies KeyboardVariant
