import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,13 F1:@70 F2:@6F F3:LWin+Tab F4:10,24,226,43 F5:@221 F6:LWin+Space F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA
    F12:@E9 Minus:13,3,1 Equal:13,3,2 Back:10,8 Home:Ins Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 O:ScLk Bksl:13,1 Caps:13,8
    A:13,8,3 Enter:13,5,1 Up:13,2,1 LWin:10,3 Space:10,2 RAlt:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
