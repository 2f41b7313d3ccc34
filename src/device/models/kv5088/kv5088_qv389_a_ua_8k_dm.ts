import type { KeyboardVariant } from '../model'
import like from './kv5088_qv389_c_3m_8k_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'c15r2:Del',
  fn: 'Back:_ Q:_ W:_ E:_ R:_ I:_ Del:PrSc Enter:_ c14r3:_ LAlt:_',
  mac: '1:@70 2:@6F 3:@29F 4:@2A0 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 LWin:_',
} satisfies KeyboardVariant
