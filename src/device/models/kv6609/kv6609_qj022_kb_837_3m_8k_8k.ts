import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ _ _ @E2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins _ _ _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp _ _ _ @EA
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+D F5:@183 F6:@CD F7:@B6 F8:@B5 F9:@E2 F10:@EA F11:@E9 F12:LWin+Space
    Del:10,9 c17r0:19,2 Equal:10,8 Back:13,5,1 Ins:13,1 Tab:19,2 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 I:10,5,1 O:10,5,1
    P:10,5 PgUp:19,4 Up:13,2,1 LCtl:19,4,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Tab+_ F5:0,0,3 LWin:_',
} satisfies KeyboardModel
