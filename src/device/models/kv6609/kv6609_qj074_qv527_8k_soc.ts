import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ _ _ _ @E2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins NumLk NDiv NMul @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 @EA
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6 NSub
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3 NAdd
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+D F5:@183 F6:@CD F7:@B6 F8:@B5 F9:@E2 F10:@EA F11:@E9 F12:LWin+Space
    Del:10,12 Equal:10,8 Back:13,5,1 Ins:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 O:10,5,1 P:10,5 PgUp:19,4 PgDn:19,2
    Up:13,2,1 LCtl:19,4,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:LWin+M F12:LCtl+Space+_ LWin:_',
} satisfies KeyboardModel
