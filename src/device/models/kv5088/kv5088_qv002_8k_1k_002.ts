/*
 * Standalone layout with a navigation block of three columns and its own Fn layer; it sets no mac
 * string, which many siblings do.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause _ 13,3,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp @E2 13,3,2
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn @EA
    Caps A S D F G H J K L Semi Quote _ Enter _ _ _ @E9
    LSh _ Z X C V B N M Comma Dot Slash RSh _ _ Up _ 13,2,2
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right 13,2,1
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@223 F5:@183 F6:@B6 F7:@B5 F8:@CD F9:@B7 F10:@E2 F11:@EA F12:@E9 Back:10,12
    Home:13,8,3 Tab:10,4 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 U:14,0,6 Bksl:13,1 Del:13,5,1 End:13,8 Up:13,2,1 LWin:10,3
    RAlt:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
