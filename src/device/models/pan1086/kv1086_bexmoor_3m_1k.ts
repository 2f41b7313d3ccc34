import type { KeyboardVariant } from '../model'
import like from '../kv6602/kv6602_qv024_3m_1k_1k'

export default {
  family: 'Pan1086KeyboardProtocol',
  like,
  keys: 'c17r0:@EA c18r0:@E9 @EA:@E2 @E9:@192 @E2:NAdd NAdd:N9 RSh:_ c13r4:RSh N9:_',
  fn: `
    Esc:_ F3:@18A F4:@221 F5:@183 F6:@CD F7:@B6 F8:@B5 F9:F9 F10:F10 F11:F11 F12:F12 PrSc:10,9 1:13,6 2:13,6,1 3:13,6,2
    4:13,6,3 5:13,6,4 Back:10,8 Home:13,6,128 PgUp:_ Tab:14,0,6 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 U:_ Del:13,5,1 A:_ S:_
    RSh:10,2 Space:_ RAlt:RAlt
  `,
  mac: 'F3:LCtl+Up+_ F4:@2A0 F5:F5 F6:F6',
} satisfies KeyboardVariant
