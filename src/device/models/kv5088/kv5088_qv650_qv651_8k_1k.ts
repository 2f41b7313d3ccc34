import type { KeyboardModel } from '../model'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PrSc Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:10,33 Minus:13,1
    Equal:13,5,1 PgUp:13,8 Tab:13,8,6 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Caps:10,2 A:10,5 S:10,5,1 X:10,9 RSh:10,24,1
    Up:13,2,1 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
