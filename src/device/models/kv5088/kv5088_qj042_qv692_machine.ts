import type { KeyboardModel } from '../model'

/**
 * Blanks in the last two rows keep the number pad in columns 15 to 18: N1 stands under N4, and N0
 * under N2.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Fn @E2 @EA @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3 NEnt
    LCtl _ LWin LAlt _ _ Space _ _ _ RAlt RCtl Left Down Right _ N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Minus:13,8,1,2 Equal:13,8,1,1 Back:10,12 Ins:PrSc W:10,5 LBr:13,8,2,2
    RBr:13,8,2,1 K:10,24 L:13,1 Semi:13,9,3 Quote:13,9 C:13,5,1 B:10,8 M:10,5,1 Comma:13,8,3 Dot:13,8 Up:13,2,1
    LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
