import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Ins Home End
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn N4 N5 N6 NEnt
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right _ N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@194 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:19,0
    Ins:10,12 Grave:10,5,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Minus:13,8,6 Equal:13,8,5 Back:10,8 Del:13,1,3,1 O:ScLk
    P:Pause RBr:10,35 Bksl:19,2 PgUp:Home Semi:13,8,2 Quote:13,8,3 Enter:13,8 PgDn:End Z:13,6 X:13,6,1 C:13,6,2
    V:13,6,128 M:Menu Dot:10,25 Slash:13,5 RSh:13,5,1 Up:13,2,1 LWin:10,3 Space:10,34 RCtl:13,1 Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
