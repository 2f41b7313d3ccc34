/*
 * Describes a keyboard coloured from orangePalette, with fn codes on much of the board.
 */
import type { KeyboardModel } from '../model'
import { orangePalette } from '../own-values'

export default {
  family: 'Yc3123KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: orangePalette },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 @192 PrSc ScLk
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End
    Caps A S D F G H J K L Semi Quote _ Enter PgUp Pause
    LSh _ Z X C V B N M Comma Dot Slash RSh _ PgDn Up
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    F1:@194 F2:@18A F3:@221 F4:@223 F5:@183 F6:@CD F7:@B6 F8:@B5 F9:8,0,4 F10:8,0,4 F11:8,0,4 F12:8,0,4 @192:LAlt+Tab
    Grave:10,2 Minus:13,3,1 Equal:13,3,2 Ins:13,1,4 Home:13,1,5 W:10,10 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 Bksl:13,5,1
    Del:13,1,7 End:13,1,8 L:10,9 PgUp:13,1,6 Z:13,8,1 X:13,8,2 M:@E2 Comma:@EA Dot:@E9 PgDn:13,1,9 Up:13,2,1 LCtl:13,8
    LWin:10,3 LAlt:13,8,3 Space:10,8 RAlt:10,11 Left:13,5,0,2 Down:13,2,2 Right:13,5,0,1
  `,
} satisfies KeyboardModel
