import type { KeyboardVariant } from '../model'
import like from './yc3121_qj002_qv065_qv066_085_rgb_3m'

export default {
  family: 'CommonKbYc500',
  like,
  keys: 'F1:_ F2:F1 F3:F2 F4:F3 F5:F4 F6:F5 F7:F6 F8:F7 F9:F8 F10:F9 F11:F10 F12:F11 c13r0:F12 @EA:_ @E9:_ 19,3:End',
  fn: `
    c1r0:_ F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@194 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:Ins
    1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:10,9 Q:_ W:_ E:_ R:_ U:_ I:_ O:_ P:10,7 LBr:13,8,6 RBr:13,8,5 Bksl:_
    PgUp:13,5 J:_ K:_ L:_ Semi:13,8,7 Quote:13,8,8 Z:8,0,4 X:8,0,4,4 C:8,0,4,8 End:13,1 Space:10,8 RAlt:13,8,3 RCtl:13,8
  `,
} satisfies KeyboardVariant
