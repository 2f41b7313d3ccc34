import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh _ _ Up
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Menu Fn RCtl _ Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B7 F6:@B6 F7:@CD F8:@B5 F9:@18A F10:@223 F11:@192 F12:@221 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:10,12 Ins:13,1,4 Home:13,1,5 PgUp:13,1,6 Bksl:13,5,1 Del:13,1,7
    End:13,1,8 PgDn:13,1,9 Enter:10,8 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
