import type { KeyboardVariant } from '../model'
import like from '../yc3121/yc3121_qj029_qv079_uk_qv080_uk_3m_1k'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'Esc:_ @E2:_ @EA:_ Grave:Esc @E9:_ Home:PgUp PgUp:PgDn PgDn:_',
  fn: `
    c0r0:_ F1:_ F2:_ F3:_ F4:_ F5:_ F6:_ F7:_ F8:_ F9:_ F10:_ F11:_ F12:_ Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7
    8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,2 Del:18,0 Tab:@192 Q:WheelLeft W:1,0,247,249 E:WheelRight R:_ T:_ Y:@B7
    U:@B6 I:@CD O:@B5 P:Pause RBr:PrSc Bksl:_ PgUp:Home Caps:10,12 A:1,0,246,249 S:1,0,247,7 D:1,0,246,7 F:13,2,1
    G:13,2,2 J:13,1 Semi:_ Quote:_ Enter:@E2 PgDn:End LSh:13,3,2 Z:MLeft X:MMiddle C:MRight V:19,0 Dot:_ Slash:_
    RSh:Menu Up:@E9 c14r4:_ LCtl:13,3,1 LAlt:10,19 Space:13,5,1 RAlt:Lang1 Fn:10,19 RCtl:Lang2 Left:_ Down:@EA Right:_
  `,
  mac: 'F10:LWin+Space F11:LWin+N LWin:_',
} satisfies KeyboardVariant
