import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ NSub NAdd NEnt @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ NumLk NDiv NMul @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl _ N7 N8 N9 @E2
    Caps A S D F G H J K L Semi Quote _ Enter _ N4 N5 N6 25,2
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3 25,2,1
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right _ N0 NDot 25,2,2
  `,
  fn: `
    Esc:25,2,1 F1:@70 F2:@6F F3:LWin+Tab F4:@192 F5:@223 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Minus:13,8 Equal:13,8,3 Back:10,9 Tab:13,5,1,2 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 U:Home I:End O:PgUp P:PgDn
    LBr:13,9 RBr:13,9,3 Bksl:13,1 Caps:10,2 Semi:25,1,1 Quote:25,1,2 Enter:13,5,1 LSh:10,12 Up:13,2,1 LWin:10,3
    Space:10,8 RAlt:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:LAlt+Space F5:LCtl+Down+_ F6:LWin+Space LWin:_',
} satisfies KeyboardModel
