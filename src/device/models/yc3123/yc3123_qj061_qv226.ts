/*
 * Describes a layout whose right edge mixes @ codes with number codes such as 13,1,2.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PrSc PgUp @EA _ @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home PgDn 13,1,2 _ @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl _ _ @E9
    Caps A S D F G H J K L Semi Quote Hash Enter _ _ @E2
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up _ 13,1,1
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:LWin+E F2:@223 F3:@192 F4:@18A F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:Ins
    PgUp:13,9 Minus:13,3,1 Equal:13,3,2 Back:10,9 Home:End PgDn:13,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:19,2
    A:10,5,3 Enter:19,1,3 RSh:13,5,1 LWin:10,3 Left:19,1,1 Right:19,1
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up+_ F4:@2A0 F5:0,0,1 F6:0,0,1 F:10,13 LWin:_',
} satisfies KeyboardModel
