import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Home _ _ _ @E2 13,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back PgUp NumLk NDiv NMul @E9 13,2,1
    Tab Q W E R T Y U I O P LBr RBr Bksl PgDn N7 N8 N9 @EA 13,2,2
    Caps A S D F G H J K L Semi Quote Hash Enter End N4 N5 N6 NSub
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3 NAdd
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right _ N0 NDot NEnt
  `,
  fn: `
    F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:10,12 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Bksl:13,1 Enter:13,5,1 Up:13,2,1 LWin:10,3 Space:10,2 RCtl:10,8 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 F5:F5 F6:F6 LWin:_',
} satisfies KeyboardModel
