import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Home _ _ _ @E9 19,1,1 10,14
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins NumLk NDiv NMul @EA 19,1
    Tab Q W E R T Y U I O P LBr RBr Bksl Del N7 N8 N9 @E2 19,1,3
    Caps A S D F G H J K L Semi Quote _ Enter PgUp N4 N5 N6 NSub
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn N1 N2 N3 NAdd
    LCtl LWin LAlt _ _ _ Space _ _ _ _ Fn RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@194 F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:ScLk
    Home:End Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 RBr:13,5,1 Bksl:13,1 19,1,3:19,3 A:10,5 S:10,5,1 X:10,8 Slash:13,8,3
    Up:13,2,1 LWin:10,3 Space:10,12 RCtl:13,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:0,0,3 F4:0,0,3 F5:0,0,3 F6:0,0,3 LWin:_',
} satisfies KeyboardModel
