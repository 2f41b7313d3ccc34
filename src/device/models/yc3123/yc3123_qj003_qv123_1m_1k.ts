import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del @E2 @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl End 10,9
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp 13,2,1
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn 13,2,2
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A Back:10,9
    Ins:13,1 I:ScLk End:13,5,1 A:10,5 S:10,5,1 PgUp:13,5 Up:13,2,1 LWin:10,3 Space:10,4 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
} satisfies KeyboardModel
