import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause @EA @E9 @E2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote Enter _ _ _ _ N4 @192 N5 N6
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh _ _ Up _ N1 N2 N3 NEnt
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl _ Left Down Right _ N0 NDot
  `,
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@221 F5:@183 F6:@CD F7:@B6 F8:@B5 PrSc:10,12 1:13,6 2:13,6,1 3:13,6,2 4:13,6,3 5:13,6,4
    Back:10,8 Ins:13,1 Home:13,6,128 Tab:14,0,6 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Del:13,5,1 RSh:10,2 Up:13,2,1
    LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
