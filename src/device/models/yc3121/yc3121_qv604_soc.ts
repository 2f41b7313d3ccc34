import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Del Home End
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv PgUp PgDn
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 NMul
    Caps A S D F G H J K L Semi Quote Hash Enter N4 N5 N6 NSub
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NAdd
    LCtl _ LWin LAlt _ _ Space _ RAlt Fn _ RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B7 F6:@B6 F7:@CD F8:@B5 F9:@18A F10:@223 F11:@192 F12:@221 PrSc:Ins
    Del:13,8 Home:ScLk Grave:10,24 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 6:13,6 7:13,6,1 8:13,6,2 9:13,6,3
    Tab:10,5,3 P:Pause LBr:10,12 RBr:13,1 Bksl:13,5,1 Z:13,8,1 X:13,8,2 B:10,8 RSh:13,8,3 Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
