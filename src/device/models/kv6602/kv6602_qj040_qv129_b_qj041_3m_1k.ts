import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause _ _ _ 19,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv _ 19,1,1
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn NMul NSub NAdd 19,1,3
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6 N7 N8 N9 @E2
    LSh _ Z X C V B N M Comma Dot Slash _ RSh _ Up _ N1 N2 N3 @EA
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt RWin Fn RCtl Left Down Right N0 NDot NEnt @E9
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@194 F4:@223 F5:@192 F6:@183 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Pause:13,1
    1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:19,2 Ins:10,131 Home:10,9 PgUp:13,5 Del:10,7 PgDn:19,1,1
    19,1,3:19,3 A:10,5 S:10,5,1 J:13,5,1 L:10,132 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:@221 F5:@CF F6:2,155 LWin:_',
} satisfies KeyboardModel
