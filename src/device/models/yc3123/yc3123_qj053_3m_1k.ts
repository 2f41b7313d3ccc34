/*
 * Describes a layout where fn gives F1 to F12 on 1 to Equal, although the first row holds them
 * too.
 */
import type { KeyboardModel } from '../model'

/**
 * Two leading blanks start F1 in column 2, and 13,2,2 lands in column 16, right above 13,2,1.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    _ _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ 13,2,2
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins PgUp 13,2,1
    Tab Q W E R T Y U I O P LBr RBr Bksl Del PgDn
    Caps A S D F G H J K L Semi Quote Hash Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ 13,1
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,8 PgUp:10,9 Tab:14,0,6
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 Enter:13,5,1 RSh:10,2 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: 'LWin:_',
} satisfies KeyboardModel
