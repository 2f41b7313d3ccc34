/*
 * Describes a whole keyboard without a function row, whose Fn layer supplies F1 to F12 from the
 * number row and Grave from Esc.
 */
import type { KeyboardModel } from '../model'

/**
 * The lone underscore keeps the top row empty, so Esc is c0r1. Row 4 has no gap after LSh, which
 * puts Z at c1r4.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh Z X C V B N M Comma Dot Slash RSh Up Del
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Tab:13,8 Y:PrSc U:ScLk I:Pause
    O:10,5 P:10,5,1 Caps:13,8,1 H:Ins J:Home K:PgUp L:End Enter:10,12 Z:@B6 X:@CD C:@B5 V:@E9 B:@EA N:@E2 M:10,10
    Comma:PgDn Dot:13,5,1 Up:13,2,1 Del:13,1 LCtl:13,8,2 LWin:10,3 LAlt:13,8,3 Space:10,2 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: 'LWin:_',
} satisfies KeyboardModel
