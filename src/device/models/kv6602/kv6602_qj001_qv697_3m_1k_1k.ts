import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl End @EA
    Caps A S D F G H J K L Semi Quote _ Enter PgUp 13,2,1
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn 13,2,2
    LCtl LWin LAlt _ _ _ Space _ _ @E2 RAlt Fn Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@194 F5:@183 F6:@B6 F7:@B5 F8:@CD F9:@B7 F10:@E2 F11:@EA F12:@E9 Del:13,5,1
    0:10,9,1 Minus:13,8,3 Equal:13,8 Back:10,12 Tab:13,5,1,2 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 LBr:13,8,1,1
    RBr:13,8,1,2 Bksl:13,1 PgUp:Ins Up:13,2,1 PgDn:End LWin:10,3 LAlt:10,8 @E2:10,24 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:18,0,227,44 F5:LCtl+Down+_ F6:LWin+Space F7:@B6 F9:@B5 LWin:_',
} satisfies KeyboardModel
