import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 @E2 @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn _ Left Down Right
  `,
  fn: `
    Esc:10,13 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:14,0
    2:14,0,1 3:14,0,2 4:14,1 Back:10,8 Ins:10,12 I:PrSc O:ScLk P:Pause Del:13,1,3,1 PgUp:Home Z:13,6 X:13,6,1 C:13,6,2
    V:13,6,128 M:Menu RSh:13,5,1 Up:13,2,1 PgDn:End LWin:10,3 RAlt:13,1 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
