import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote Hash Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh _ _ Up
    LCtl _ LWin LAlt _ _ Space _ _ RAlt _ RWin Fn RCtl Left Down Right
  `,
  fn: `
    Esc:0,0,3 F1:0,0,3 F2:0,0,3 F3:0,0,3 F4:0,0,3 F5:@E2 F6:@EA F7:@E9 F8:@192 F9:@CD F10:@B7 F11:@B6 F12:@B5
    c13r0:0,0,3 PrSc:13,1 ScLk:13,5,1 Pause:10,12 c17r0:0,0,3 Grave:0,0,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,3 5:14,0,5
    6:14,0,6 7:0,0,3 8:0,0,3 9:10,5 0:10,5,1 Minus:13,8 Equal:13,8,3 Back:10,8 Ins:0,0,3 Home:0,0,3 PgUp:0,0,3
    c17r1:0,0,3 Tab:0,0,3 Q:0,0,3 W:0,0,3 E:0,0,3 R:0,0,3 T:0,0,3 Y:0,0,3 U:0,0,3 I:0,0,3 O:0,0,3 P:0,0,3 LBr:0,0,3
    RBr:0,0,3 Bksl:0,0,3 Del:10,2 End:0,0,3 PgDn:0,0,3 c17r2:0,0,3 Caps:0,0,3 A:10,5 S:0,0,3 D:0,0,3 F:0,0,3 G:0,0,3
    H:0,0,3 J:0,0,3 K:0,0,3 L:0,0,3 Semi:0,0,3 Quote:0,0,3 Hash:0,0,3 Enter:0,0,3 c14r3:0,0,3 c15r3:0,0,3 c16r3:0,0,3
    c17r3:0,0,3 LSh:0,0,3 c1r4:0,0,3 Z:0,0,3 X:0,0,3 C:0,0,3 V:0,0,3 B:0,0,3 N:0,0,3 M:0,0,3 Comma:0,0,3 Dot:0,0,3
    Slash:0,0,3 RSh:0,0,3 c13r4:0,0,3 c14r4:0,0,3 Up:13,2,1 c16r4:0,0,3 c17r4:0,0,3 c1r5:0,0,3 LWin:10,3 c4r5:0,0,3
    c5r5:0,0,3 Space:0,0,3 c7r5:0,0,3 c8r5:0,0,3 c10r5:0,0,3 RWin:10,3 RCtl:Menu Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
