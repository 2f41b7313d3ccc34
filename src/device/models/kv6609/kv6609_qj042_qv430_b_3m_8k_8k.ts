import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc @CD @E2 _ _ _ _ LCtl+LWin+Q
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp _ _ _ Right
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn _ _ _ Left
    Caps A S D F G H J K L Semi Quote _ Enter _ _ _ _ _ _ @EA
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up _ _ _ _ _ @E9
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:0,0,3 F2:0,0,3 F3:0,0,3 F4:0,0,3 F5:0,0,3 F6:0,0,3 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    PrSc:10,32 LCtl+LWin+Q:LCtl+LWin+Q 1:14,0 2:14,0,1 3:14,0,2 Minus:13,3,1 Equal:13,3,2 Home:ScLk PgUp:Pause
    Q:10,5,1 W:10,5 Bksl:@192 Del:13,1 A:10,37 F:14,0,5 H:10,24 L:10,9 N:10,34 M:10,35 Up:13,2,1 LWin:10,3 Space:10,8
    Left:13,5 Down:13,2,2 Right:13,5,1
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:@2A0 F5:@221 F6:10,36 Bksl:_ N:_ LWin:_',
} satisfies KeyboardModel
