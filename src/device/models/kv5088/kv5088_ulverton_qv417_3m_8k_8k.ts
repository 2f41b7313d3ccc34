/*
 * Gives a full keyboard layout: rows set the key at each matrix place, fn the second layer, and
 * mac the changes to fn on a Mac. Two variants build on it, so an edit here reaches them too.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ @E9 13,2,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @EA 13,2,2
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp 10,14
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    F1:@194 F2:@18A F3:@221 F4:@223 F5:@183 F6:@CD F7:@B6 F8:@B5 F9:8,0,4 F10:8,0,4,1 F11:8,0,4,2 F12:8,0,4,3
    Grave:10,2 Minus:13,3,1 Equal:13,3,2 Home:13,1,4 W:10,10 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 U:14,0,6 I:Ins P:PrSc
    Bksl:13,5,1 PgUp:13,1,5 L:10,12 PgDn:13,1,6 C:@192 M:@E2 Comma:@EA Dot:@E9 Up:13,2,1 End:13,1,7 LWin:10,3
    Space:10,8 RAlt:10,11 RCtl:10,23 Left:13,5,0,2 Down:13,2,2 Right:13,5,0,1
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:18,0,227,44 F5:F5 F6:F6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardModel
