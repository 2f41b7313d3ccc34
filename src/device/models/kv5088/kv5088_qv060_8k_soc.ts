/*
 * Standalone layout with a dense Fn layer over digits, letters and punctuation. Both fn and mac
 * name all twelve F keys, and no F key has the same action in the two.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ _ @EA 19,3,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home @E9 19,3,2
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End @E2 19,3,3
    Caps A S D F G H J K L Semi Quote _ Enter _ PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B7 F6:@B6 F7:@CD F8:@B5 F9:@18A F10:@223 F11:@194 F12:@192 Grave:13,6,128 1:13,6
    2:13,6,1 3:13,6,2 4:13,6,128 Minus:13,3,1 Equal:13,3,2 Ins:19,2 Home:19,0 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5
    LBr:13,8,2 RBr:13,8,1 Bksl:13,1 Del:10,26 @E2:10,14 Semi:13,8,4 Quote:13,8,3 Enter:13,8 X:10,12 C:19,4 V:19,5
    Up:13,2,1 LWin:10,3 Space:10,2 RCtl:13,5,0,2 Left:13,5 Down:13,2,2 Right:13,5,1
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:LWin+Tab F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardModel
