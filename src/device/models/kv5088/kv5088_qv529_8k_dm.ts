import type { KeyboardVariant } from '../model'
import like from './kv5088_qj021_qv719_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Ins:Grave',
  fn: `
    Esc:10,2 Grave:Ins Tab:10,5,3 O:ScLk P:Pause LBr:10,12 Bksl:13,1 Del:Home A:@183 S:@EA D:@E9 F:@E2 G:@B7 H:@B6
    J:@CD K:@B5 PgUp:End X:_ PgDn:PrSc RAlt:_
  `,
} satisfies KeyboardVariant
