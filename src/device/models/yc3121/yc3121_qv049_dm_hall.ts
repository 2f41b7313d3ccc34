import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up End
    LCtl _ LWin LAlt _ @E2 Space @EA @E9 RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+D F4:18,226,43 F5:LWin+Dot F6:PrSc F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    1:10,24 2:10,24,1 3:10,24,2 4:10,24,3 Home:Ins Q:10,5,1 W:10,5 RBr:10,9 Bksl:13,1 PgUp:PrSc Enter:13,5,1
    PgDn:Pause Up:13,2,1 End:ScLk LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
