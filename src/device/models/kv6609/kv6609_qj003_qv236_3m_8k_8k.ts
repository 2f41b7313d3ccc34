import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ PrSc ScLk Pause _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn _ @E2
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh _ _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@194 F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Back:10,12
    Ins:13,9 Home:13,9,5 PgUp:13,9,7 Q:14,0,5 W:14,0 E:14,0,1 R:14,0,2 LBr:13,8 RBr:13,8,3 Bksl:13,1 Del:13,9,3
    End:13,9,6 PgDn:13,9,8 A:10,5 S:10,5,1 Enter:13,5,1 Up:13,2,1 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 F5:F5 F6:F6 LWin:_',
} satisfies KeyboardModel
