import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause 18,0 LWin+Semi 10,32 13,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter _ _ _ N4 N5 N6 NEnt
    LSh _ Z X C V B N M Comma Dot Slash RSh _ _ Up _ N1 N2 N3
    LCtl _ LWin LAlt _ _ Space _ _ RAlt _ RWin Fn RCtl Left Down Right _ N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@221 F5:@194 F6:2,2 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 13,1:10,12
    1:13,6 2:13,6,1 3:13,6,2 4:13,6,3 5:13,6,4 Back:Del W:10,10 I:14,0 O:14,0,1 P:14,0,2 RBr:ScLk Del:13,5,1
    Enter:10,8 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
