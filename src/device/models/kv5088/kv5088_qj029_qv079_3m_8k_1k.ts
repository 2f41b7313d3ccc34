import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qj029_qv079_uk_qv080_uk_3m_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E2:_ @EA:@E2 @E9:@EA Bksl:_ c15r2:@E9',
  fn: 'Back:_ Del:10,9 Tab:_ U:_ I:_ O:_ P:_ c13r2:_ Caps:_',
  mac: 'F3:LCtl+Up+_ F4:18,0,227,44 F5:0,0,3 F6:0,0,3 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9',
} satisfies KeyboardVariant
