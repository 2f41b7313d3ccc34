import type { KeyboardVariant } from '../model'
import like from './kv5088_qj003_qv656_qv657_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r0:@EA Ins:_ c15r1:@E9 c15r2:@E2 RAlt:_',
  fn: `
    Esc:_ Tab:10,2 W:10,10 P:PrSc LBr:ScLk RBr:Pause Del:Ins A:10,5 S:10,5,1 PgUp:Home Z:@70 X:@6F C:LWin+Tab V:@223
    B:@194 N:@221 M:@B6 Comma:@CD Dot:@B5 PgDn:End LCtl:_ Space:_ RCtl:LSh+LWin+F23
  `,
  mac: 'V:@2A0 B:@29F RCtl:18,0,227,44',
} satisfies KeyboardVariant
