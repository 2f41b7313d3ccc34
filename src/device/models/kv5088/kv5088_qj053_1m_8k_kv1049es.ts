import type { KeyboardVariant } from '../model'
import like from './kv5088_qj032_qv094_he_1m_8k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: '@E9:_ Ins:Home @EA:_ @E2:_',
  fn: `
    Esc:10,2 3:@18A 6:@CD 7:@B6 9:@B5 Back:_ Del:Ins Z:13,8 X:13,8,3 C:13,8,8 V:13,8,7 B:13,8,6 N:13,8,5 PgDn:End
    Space:10,12
  `,
  mac: '5:_ 6:_',
} satisfies KeyboardVariant
