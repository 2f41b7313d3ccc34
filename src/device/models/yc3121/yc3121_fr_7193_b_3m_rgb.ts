import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc NSub NAdd
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ NumLk NDiv NMul
    Tab Q W E R T Y U I O P LBr RBr _ _ N7 N8 N9
    Caps A S D F G H J K L Semi Quote Hash Enter _ N4 N5 N6
    LSh IsoBksl Z X C V B N M Comma Dot Slash Ro Up _ N1 N2 N3
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right _ N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LAlt+Tab F4:LWin+D F5:@224 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    PrSc:10,9 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Tab:10,25 W:10,33 O:ScLk P:Pause LBr:Ins RBr:Del Semi:Home Quote:End
    Z:13,1 X:13,5,1 M:10,32 Dot:PgUp Slash:PgDn Ro:10,8 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
