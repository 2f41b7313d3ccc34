import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PrSc ScLk Pause @192
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6 NEnt
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn _ Left Down Right _ N0 NDot
  `,
  fn: `
    F1:@70 F2:@6F F3:LWin+Tab F4:@192 F5:@223 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Back:10,12
    Tab:13,5,1,2 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 PgUp:Ins Caps:10,2 A:10,5 S:10,5,1 Enter:13,5,1 PgDn:End
    NEnt:13,3,2 Up:13,2,1 LWin:10,3 RAlt:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:LWin+Space F5:LCtl+Down+_ LWin:_',
} satisfies KeyboardModel
