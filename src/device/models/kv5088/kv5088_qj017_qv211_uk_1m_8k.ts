import type { KeyboardVariant } from '../model'
import { orangePalette } from '../own-values'
import like from './kv5088_qv046_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: orangePalette },
  like,
  keys: 'c14r1:Home Bksl:_ c12r3:Hash c1r4:IsoBksl RCtl:_',
  fn: `
    Home:Ins U:_ I:_ O:_ LBr:_ RBr:_ Del:_ Semi:@18A Quote:@223 PgUp:13,1 PgDn:13,5,1 LCtl:10,13 Left:13,3,1
    Right:13,3,2
  `,
  mac: 'Home:_ Semi:13,2,2 Quote:13,2,1',
} satisfies KeyboardVariant
