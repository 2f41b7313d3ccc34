import type { KeyboardVariant } from '../model'
import like from './kv5088_qj009_qv652_dm'

export default {
  family: 'MagneticKeyboardProtocol',
  like,
  keys: 'PrSc:_ ScLk:_ Pause:_ c16r0:@EA c17r0:19,3,1 @EA:_ c16r1:@E9 c17r1:19,3,2 @E9:_ c16r2:@E2 c17r2:19,3,3 @E2:_',
  fn: `
    Esc:_ F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B7 F6:@B6 F8:@B5 F9:@18A F10:@223 F11:@194 F12:@192 c13r0:_ Grave:13,6,128
    1:13,6 2:13,6,1 3:13,6,2 4:13,6,128 9:_ 0:_ Minus:13,3,1 Equal:13,3,2 Ins:19,2 Home:19,0 Q:14,0 W:14,0,1 E:14,0,2
    R:14,0,5 LBr:13,8,2 RBr:13,8,1 Bksl:13,1 Del:10,26 @E2:10,14 Caps:_ Semi:13,8,4 Quote:13,8,3 Enter:13,8 X:10,12
    C:19,4 V:19,5 Space:10,2 RCtl:13,5,0,2 Left:13,5 Right:13,5,1
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:LWin+Tab F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 5:_',
} satisfies KeyboardVariant
