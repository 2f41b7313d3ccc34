import type { KeyboardModel } from '../model'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @E9
    Tab Q W E R T Y U I O P LBr RBr _ Del @E2
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn _ Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Del:13,1,4 A:10,5 S:10,5,1 PgUp:10,12 Up:13,8,1,1 PgDn:13,8,3 LWin:10,3 Space:10,16
    RAlt:13,1 Left:13,8,2,2 Down:13,8,1,2 Right:13,8,2,1
  `,
} satisfies KeyboardModel
