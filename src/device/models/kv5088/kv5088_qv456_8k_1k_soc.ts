import type { KeyboardModel } from '../model'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ _ _ @EA 19,3,2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp @E9 19,3,1
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn @E2 19,3,3
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:10,26,226,43 F5:@221 F6:LWin+Space F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA
    F12:@E9 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 Ins:13,1 Home:13,5,1 PgUp:10,12 Del:13,8 End:13,8,3 A:10,5,1
    S:10,5 Z:19,2 C:19,4 V:19,5 B:19,0 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
