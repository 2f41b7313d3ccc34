import type { KeyboardModel } from '../model'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Ins Pause @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del Home @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Up End @E2
    Caps A S D F G H J K L Semi Quote _ Enter Down PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Left ScLk PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl _ _ Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Ins:13,1
    Back:10,8 Del:13,8 Home:13,5,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Up:13,2,1 End:13,8,3 A:10,5,1 S:10,5 Down:13,2,2
    PgUp:10,12 Left:13,3,1 LWin:10,3 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up+_ F4:@29F F5:F5 F6:F6 LWin:_',
} satisfies KeyboardModel
