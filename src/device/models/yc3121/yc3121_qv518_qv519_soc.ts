import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PgUp PgDn @CD
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 @E9
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6 NAdd
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 @EA
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 Del:13,1 PgUp:13,5,1 PgDn:10,12
    Back:10,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 N7:Home N9:PrSc Up:13,2,1 N1:End N3:ScLk LWin:10,3 Left:13,3,1
    Down:13,2,2 Right:13,3,2 N0:Ins NDot:Pause
  `,
  mac: '',
} satisfies KeyboardModel
