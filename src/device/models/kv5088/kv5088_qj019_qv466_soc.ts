/*
 * Describes a whole keyboard with F1 to F12 on top, Esc at the start of the number row and Grave
 * at its end, with two full lists of layer entries.
 */
import type { KeyboardModel } from '../model'

/**
 * The macro list repeats the Fn list except on 1 to Equal and on A, S, D, F, G and H, and it omits
 * LWin. Change an entry they share in both lists to keep them alike.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @E9
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Grave @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,12 Q:14,0 W:14,0,1
    E:14,0,2 R:14,0,5 U:PrSc I:ScLk O:Pause P:13,5,1 Bksl:13,1 A:@CD S:@B6 D:@B5 F:@E2 G:@E9 H:@EA J:Ins K:Home
    Quote:End Z:8,0,4 X:8,0,4,1 C:8,0,4,2 M:10,5,3 Comma:End RSh:13,2,1 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  macro: `
    Esc:10,2 1:@70 2:@6F 3:RWin+LSh+4 4:@2A0 5:@E2 6:@EA 7:@E9 8:@B6 9:@CD 0:@B5 Minus:@221 Equal:@223 Back:10,12
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 U:PrSc I:ScLk O:Pause P:13,5,1 Bksl:13,1 A:0,0,3 S:0,0,3 D:0,0,3 F:0,0,3 G:0,0,3
    H:0,0,3 J:Ins K:Home Quote:End Z:8,0,4 X:8,0,4,1 C:8,0,4,2 M:10,5,3 Comma:End RSh:13,2,1 Up:13,2,1 Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
