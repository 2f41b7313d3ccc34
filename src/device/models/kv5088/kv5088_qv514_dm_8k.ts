import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause N9 NumLk _ NEnt N4
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home N8 @E2 _ N3 NAdd
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp Del N7 @E9 _ N2
    Caps A S D F G H J K L Semi Quote _ Enter End PgDn NSub @EA _ N1
    LSh _ Z X C V B N M Comma Dot Slash _ RSh Up _ NMul @192 NDot N6
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RWin RCtl Left Down Right NDiv _ N0 N5
  `,
  fn: `
    Esc:10,13 F1:@70 F2:@6F F3:@192 F4:@194 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Pause:13,8
    Grave:10,5,3 Ins:13,1 Home:10,9 PgUp:13,8,5 Del:13,5,1 End:13,1,3,1 PgDn:13,8,6 Z:13,6 X:13,6,1 C:13,6,2
    V:13,6,128 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
