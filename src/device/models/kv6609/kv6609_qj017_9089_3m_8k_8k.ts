import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause _ 25,2,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp _ 25,2,2
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash _ RSh _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    F1:@70 F2:@6F F3:LWin+Tab F4:LAlt+Tab F5:@221 F6:LWin+Space F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 Bksl:13,1 Caps:13,9 A:13,9,3 Enter:13,5,1 X:10,9 Up:13,2,1 LWin:10,3
    Space:10,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:10,26,227,43 F5:LWin+Space F6:10,27,224,44 LWin:_',
} satisfies KeyboardModel
