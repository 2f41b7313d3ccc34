import type { KeyboardModel } from '../model'

export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 18,0 PrSc 10,32 13,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr _ N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote Bksl Enter N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NEnt
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@221 F5:@194 F6:2,2 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 13,1:10,12
    1:13,6 2:13,6,1 3:13,6,2 4:13,6,3 5:13,6,4 Back:Del W:10,10 I:14,0 O:14,0,1 P:14,0,2 LBr:13,5,1 RBr:ScLk
    Enter:10,8 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
