import type { KeyboardModel } from '../model'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @EA
    Tab Q W E R T Y U I O P LBr RBr _ PgUp @E2
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up End
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:10,8
    1:13,6 Home:10,33 Tab:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 Y:ScLk U:Pause I:Ins O:PrSc A:10,5 S:10,5,1
    Hash:10,12 Up:13,3,2 LWin:10,3 Space:10,2 Left:13,5 Down:13,3,1 Right:13,5,1
  `,
  mac: 'F3:LCtl+Up+_ F4:@2A0 LWin:_',
} satisfies KeyboardModel
