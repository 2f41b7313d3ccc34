/*
 * Defines a full layout with a number pad, its F row carrying shortcuts and @ codes on Fn. The mac
 * entries replace those of F3 to F6, add F5 on the 5 key and clear LWin.
 */
import type { KeyboardModel } from '../model'

/**
 * The pad is not in its usual order: NAdd is in row 0, N3 in row 1 and N9 in row 4.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Del Home PgUp NAdd @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv PgDn N3 @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 NMul NDot @E2
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 NSub NEnt
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N9
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right N0 N6
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    PrSc:13,1 PgUp:10,12 Minus:13,5 PgDn:13,5,1 A:10,5 S:10,5,1 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1 5:F5 LWin:_',
} satisfies KeyboardModel
