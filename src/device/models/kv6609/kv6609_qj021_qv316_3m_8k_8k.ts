import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc _ NSub NAdd NEnt @EA 19,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del NumLk NDiv NMul @E9 19,1,1
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 @E2 19,1,3 10,14
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right _ N0 NDot
  `,
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:10,25 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Minus:13,1 Equal:13,5,1 Back:10,8 PgUp:10,24 PgDn:13,8 X:10,12 Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: `
    F1:@70 F2:@6F F3:LCtl+Up F4:@221 F5:0,0,3 F6:0,0,3 Bksl:144,1,0,255 PgUp:_ Enter:5,0,0,106 PgDn:_ Up:_ LWin:_
    Down:_ Right:_
  `,
} satisfies KeyboardModel
