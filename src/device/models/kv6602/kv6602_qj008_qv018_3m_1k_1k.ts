import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Home End
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl _ N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter _ N4 N5 N6 NEnt
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@183 F2:@70 F3:@6F F4:@E2 F5:@B7 F6:@B6 F7:@CD F8:@B5 F9:@18A F10:@223 F11:@194 F12:@192 Grave:10,9
    1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 LBr:13,1 RBr:13,5,1 A:10,5 S:10,5,1 Semi:13,8 Quote:13,8,3 Z:19,1,1
    X:19,1 C:19,1,3 Up:13,2,1 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:@2A0 F5:0,0,3 F6:0,0,3 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardModel
