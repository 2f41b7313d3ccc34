/*
 * Defines a board without a function row, so Fn+1 to Equal give F1 to F12. The blank at c1r5 puts
 * LWin at c2 and LAlt at c3, and variants address that gap by position.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home
    Tab Q W E R T Y U I O P LBr RBr Bksl End
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:13,5,1 Tab:10,10 U:PrSc
    I:ScLk Bksl:13,1 A:@CD S:@B6 D:@B5 F:@E2 G:@E9 H:@EA J:Ins L:Pause Enter:10,12 Z:8,0,4 X:8,0,4,1 C:8,0,4,2
    V:8,0,4,3 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
