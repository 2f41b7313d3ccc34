import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Home Del @EA 19,4,2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back PgUp @E9 19,4,1
    Tab Q W E R T Y U I O P LBr RBr Bksl PgDn 1,0,247,7 19,4,2
    Caps A S D F G H J K L Semi Quote 10,14 Enter End 1,0,247,249 19,4,1
    LSh MLeft Z X C V B N M Comma Dot Slash RSh Up _ 1,0,246,7
    LCtl 19,4,3 LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right 1,0,246,249
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Del:13,1 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 PgUp:10,9 Y:PrSc U:ScLk I:Pause O:Ins PgDn:13,5,1 Z:8,0,4
    X:8,0,4,4 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
