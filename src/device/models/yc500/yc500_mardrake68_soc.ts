import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins
    Tab Q W E R T Y U I O P LBr RBr Bksl Del 13,2,1
    Caps A S D F G H J K L Semi Quote Enter PgDn PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right 13,2,2
    _ _ _ _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 1:@70 2:@6F 3:LCtl+Up 4:18,1,227,44 5:5 6:6 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:10,8
    Ins:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 I:I O:O P:P Del:13,5 K:Home L:End PgDn:13,5,1 PgUp:10,12 Z:13,8,6
    X:13,8,5 C:13,8,8 V:13,8,7 B:13,8,3 N:13,8 Up:13,2,1 LCtl:10,13 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
