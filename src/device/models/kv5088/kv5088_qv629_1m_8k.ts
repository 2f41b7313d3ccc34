import type { KeyboardVariant } from '../model'
import like from './kv5088_qj018_qv244_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Bksl:_ c12r3:Hash c1r4:IsoBksl RCtl:Fn Fn:RCtl',
  fn: 'LBr:13,1 RBr:13,5,1 c13r2:_ Semi:_ Quote:_ Enter:_ X:10,12 RSh:_ Space:_ RAlt:13,3,1 Fn:13,3,2',
  mac: '1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12',
} satisfies KeyboardVariant
