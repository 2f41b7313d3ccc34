import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn NMul NSub @E2
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6 N7 N8 NAdd
    LSh _ Z X C V B N M Comma Dot Slash RSh _ _ Up N9 N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Ins:13,1 Home:13,5,1 PgUp:13,5 U:14,0,6 Del:10,12 A:10,5 S:10,5,1 Up:13,2,1
    LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:LWin+Tab F5:0,0,3 F6:0,0,3 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardModel
