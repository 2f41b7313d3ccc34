import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home _ _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End _ _ @CD
    Caps A S D F G H J K L Semi Quote _ Enter PgUp PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@18A F3:@221 F4:@223 F5:@183 F6:@CD F7:@B6 F8:@B5 F9:0,0,3 F10:0,0,3 F11:0,0,3 F12:0,0,3
    ScLk:19,3 W:10,10 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 I:Ins P:PrSc LBr:13,3,1 RBr:13,3,2 Bksl:13,5,1 Del:13,1 A:10,5
    S:10,5,1 L:10,9 Semi:13,8,1,1 Z:19,1 X:19,1,1 C:@192 M:@E2 Comma:@EA Dot:@E9 Up:13,2,1 LWin:10,3 LAlt:19,1,3
    Space:10,8 Left:13,5,0,2 Down:13,2,2 Right:13,5,0,1
  `,
  mac: 'F1:F1 F2:F2 F3:F3 F4:F4 F5:F5 F6:F6 F7:F7 F8:F8 F9:F9 F10:F10 F11:F11 F12:F12 LWin:_',
} satisfies KeyboardModel
