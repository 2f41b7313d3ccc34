import type { KeyboardVariant } from '../model'
import like from './kv5088_qj013_qv627_pro_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  fn: `
    Tab:_ Y:_ U:_ I:_ O:_ P:_ Bksl:13,1 Caps:_ H:_ J:Ins K:_ L:13,8 Semi:13,8,3 Z:10,5,1 X:10,5 C:_ V:_ B:_ N:_ M:_
    Comma:_ Dot:_ RSh:13,5,1 Del:PrSc LCtl:_ LAlt:_ Left:13,3,2 Right:13,3,1
  `,
  mac: '1:@70 2:@6F 3:@29F 4:@2A0 5:18,0,227,44 6:LWin+Space 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9',
} satisfies KeyboardVariant
