import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Bksl
    Tab Q W E R T Y U I O P LBr RBr Back
    Caps A S D F G H J K L Semi Quote Enter Grave
    LSh _ Z X C V B N M Comma Dot Slash RSh Fn
    _ _ LCtl LAlt _ _ Space _ _ RAlt _ RCtl
  `,
  fn: `
    Esc:10,2 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Bksl:Ins Q:14,0 W:14,0,1 E:14,0,2
    R:14,0,5 T:14,0,6 I:PrSc O:ScLk P:Pause LBr:Up RBr:13,5,1 Back:10,9 A:@EA S:@E9 D:@E2 H:NMul J:NDiv K:Home L:PgUp
    Semi:Left Quote:Right Enter:13,1 Grave:Del B:10,8 N:NAdd M:NSub Comma:End Dot:PgDn Slash:Down
  `,
  mac: '',
} satisfies KeyboardModel
