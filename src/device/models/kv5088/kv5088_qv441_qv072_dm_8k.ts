import type { KeyboardVariant } from '../model'
import { turquoisePalette } from '../own-values'
import like from './kv5088_qj003_qv656_qv657_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: turquoisePalette },
  like,
  keys: 'Ins:Del Bksl:_ Del:PgUp c12r3:Hash PgUp:PgDn c1r4:IsoBksl PgDn:End',
  fn: `
    Back:_ Del:Ins Tab:_ W:10,10 U:PrSc I:ScLk O:Pause P:10,5,3 LBr:13,5 RBr:13,5,1 c13r2:_ PgUp:Home H:@CD J:@B6
    K:@B5 L:@E2 Semi:@EA Quote:@E9 Enter:_ N:LWin+Tab M:@194 Comma:@18A Dot:@223 Slash:10,12 RSh:13,1 LCtl:_
  `,
} satisfies KeyboardVariant
