import type { KeyboardVariant } from '../model'
import { turquoisePalette } from '../own-values'
import like from './kv5088_qv046_1m_8k'

/**
 * LWin moves off c1r5, so fn sets that position to '_' and gives 10,3 to LWin by name.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: turquoisePalette },
  like,
  keys: '@EA:_ c14r1:Home @E9:_ @E2:_ LWin:_ LAlt:LWin c3r5:LAlt RAlt:_ Fn:RAlt RCtl:Fn',
  fn: `
    Home:Ins U:_ I:_ O:_ LBr:_ RBr:_ Del:_ Semi:@18A Quote:@223 PgUp:13,1 PgDn:13,5,1 LCtl:10,13 c1r5:_ LWin:10,3
    Left:13,3,1 Right:13,3,2
  `,
  mac: 'Home:_ Semi:13,2,2 Quote:13,2,1 LWin:_',
} satisfies KeyboardVariant
