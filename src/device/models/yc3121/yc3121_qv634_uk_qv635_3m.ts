import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Home @E2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9
    Caps A S D F G H J K L Semi Quote Hash Enter N4 N5 N6
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 @E9
    LCtl LWin LAlt NEnt NAdd NSub Space _ _ RAlt Fn RCtl Left Down Right N0 NDot @EA
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:LWin+M F6:@EA F7:@E9 F8:@E2 F9:@CD F10:@B7 F11:@B6 F12:@B5
    Del:13,1 Home:13,5,1 Back:19,0 NDiv:13,5 NMul:10,12 Tab:14,0,6 Q:14,0,5 E:14,0 R:14,0,1 T:14,0,2 U:13,6 I:13,6,1
    O:13,6,2 P:13,6,3 LBr:End RBr:Ins Caps:19,2 K:PgUp L:PgDn Semi:PrSc Quote:Pause Hash:13,6,128 Dot:ScLk Slash:Menu
    Up:13,2,1 LWin:10,3 RAlt:10,8 RCtl:10,5,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
