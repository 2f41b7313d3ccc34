import type { KeyboardVariant } from '../model'
import like from '../kv5088/kv5088_qj056_qv205_3m_8k'

export default {
  family: 'Yc3123KeyboardProtocol',
  like,
  keys: 'PgUp:Fn PgDn:_ Del:_ Menu:_ c6r5:Space Space#2:_ c10r5:RAlt Fn:_',
  fn: `
    Grave:19,1 1:@194 2:@223 3:@18A 4:@192 5:@183 6:@B7 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:13,1 Tab:10,5,3
    LBr:13,8 RBr:13,8,3 Bksl:13,5,1 c13r3:10,9 Up:13,2,1 LWin:10,3 Space:10,24 Space#2:10,24 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: '1:@70 2:@6F 3:LCtl+Up 4:@2A0 5:0,0,3 6:0,0,3 LWin:_',
} satisfies KeyboardVariant
