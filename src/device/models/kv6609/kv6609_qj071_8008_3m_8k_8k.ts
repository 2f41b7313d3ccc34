import type { KeyboardModel } from '../model'
import { modesWithoutSnake } from '../own-values'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  own: {
    sideLightColours: [0xff0000, 0xff8000, 0xffff00, 0x00ff00, 0x0000ff, 0x00ffff, 0xff00ff, 0xffffff],
    sideLightModes: modesWithoutSnake,
  },
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash _ RSh _ Up @E2
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:13,6,128
    ScLk:13,1 1:13,6 2:13,6,1 3:13,6,2 Back:10,12 Ins:13,8 Home:13,5,1 PgUp:Pause Q:14,0 W:14,0,1 E:14,0,2 P:14,0,5
    Del:13,9 A:10,5 S:10,5,1 Enter:10,8 Up:13,2,1 LWin:10,3 Space:10,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'c1r0:14,0 F1:@70 F2:@6F F3:LCtl+Up F4:LWin+Space F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
