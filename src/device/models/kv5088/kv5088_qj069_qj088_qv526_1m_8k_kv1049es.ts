import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PrSc ScLk Pause _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 _ @E2
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6 NAdd
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NEnt
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@223 F2:@221 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:10,13 Del:13,5,1
    PrSc:10,12 W:10,10 Bksl:13,1 Up:13,2,1 LWin:10,3 RCtl:LWin+LSh+F23 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:0,0,3 LWin:_ RCtl:18,0,227,44',
} satisfies KeyboardModel
