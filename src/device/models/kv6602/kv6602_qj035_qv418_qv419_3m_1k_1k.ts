import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ LWin+L _ _ _ @E2 19,1,3
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home LCtl+LSh+Esc _ _ _ @EA 19,1,1
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp LWin+D _ _ _ @E9 19,1
    Caps A S D F G H J K L Semi Quote _ Enter PgDn LWin+E _ _ _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End LCtl+C _ _ _ Left
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right LCtl+V _ _ _ Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:13,1
    Home:13,5,1 Tab:10,5,3 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 T:14,0,6 PgUp:19,1,1 PgDn:19,1 Up:13,2,1 End:10,24
    LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:@2A0 F5:0,0,3 F6:0,0,3 LWin:_',
} satisfies KeyboardModel
