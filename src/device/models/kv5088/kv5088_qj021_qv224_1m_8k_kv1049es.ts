import type { KeyboardVariant } from '../model'
import like from './kv5088_qv660_qv661_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    1:@194 2:@223 3:@18A 4:@192 5:@183 6:@B7 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:10,12 I:_ LBr:ScLk
    RBr:Pause L:Ins Semi:Home Quote:PgUp Z:_ X:_ C:_ M:_ Comma:Del Dot:End Slash:PgDn RSh:10,25 LCtl:10,24 Menu:_
  `,
  mac: '3:@2A0 4:@29F 5:LWin+Space 6:RWin+LSh+4 LWin:LAlt',
} satisfies KeyboardVariant
