import type { KeyboardModel } from '../model'

export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote Hash Enter
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh _ _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    F1:@194 F2:@18A F3:@221 F4:@223 F5:@183 F6:@CD F7:@B6 F8:@B5 F9:8,0,4 F10:8,0,4,1 F11:F11 F12:F12 Grave:10,2
    Minus:13,3,1 Equal:13,3,2 Ins:13,1,7 Home:13,1,4 PgUp:13,1,5 W:10,10 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 U:14,0,6
    I:Ins Bksl:13,5,1 Del:13,1,8 End:13,1,6 PgDn:13,1,9 L:10,12 C:@192 M:@E2 Comma:@EA Dot:@E9 Up:13,2,1 LWin:10,3
    Space:10,8 RAlt:10,11 RCtl:10,23 Left:13,5,0,2 Down:13,2,2
  `,
} satisfies KeyboardModel
