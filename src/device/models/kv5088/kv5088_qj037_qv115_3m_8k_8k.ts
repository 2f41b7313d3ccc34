import type { KeyboardVariant } from '../model'
import like from './kv5088_qv660_qv661_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    W:10,5 E:10,5,1 I:_ P:10,12 LBr:13,1,4 RBr:13,1,5 A:_ S:_ L:_ Enter:_ Z:14,0 X:14,0,1 C:14,0,2 V:14,0,5 M:_
    Comma:13,2,1 Dot:13,2,2 Slash:Up LAlt:10,8 RAlt:Left Menu:Down RCtl:Right
  `,
  mac: '1:F14 2:F15 3:LCtl+Up+_ 4:LWin+D 5:LWin+Space 6:LWin+LSh+4 LWin:_',
} satisfies KeyboardVariant
