import type { KeyboardVariant } from '../model'
import like from './kv6609_qj044_qv664_8k_8k_3m'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  like,
  keys: 'c17r0:@E9 c17r1:@EA c17r2:@E2 c18r4:132,0 c18r5:0,0,0,123',
  fn: `
    F3:LWin+Tab F4:@194 F5:@221 F6:LWin+LSh+S F7:@B6 F9:@B5 Back:_ Ins:13,1 Home:13,9 Tab:_ Q:14,0,5 W:14,0 E:14,0,1
    R:14,0,2 Bksl:_ Enter:10,8 RAlt:_ Menu:13,3,1
  `,
  mac: 'c1r0:_ F3:@29F F4:@2A0 F5:0,0,3 F6:LWin+Space+4',
} satisfies KeyboardVariant
