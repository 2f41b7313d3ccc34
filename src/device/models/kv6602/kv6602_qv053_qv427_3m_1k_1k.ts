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
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn _ _ Left Down Right N0 NDot NEnt
  `,
  fn: `
    F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Back:10,9
    PgUp:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:10,2 LBr:13,3,1 RBr:13,3,2 PgDn:19,5 A:10,5,3 RSh:13,5,1 Up:19,4,2,1
    LWin:10,3 Space:10,8 Left:19,4,2,5 Down:19,4,2,2 Right:19,4,2,4
  `,
  mac: 'F3:@29F F4:@2A0 LWin:_',
} satisfies KeyboardModel
