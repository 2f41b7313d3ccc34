import type { KeyboardModel } from '../model'
import { orangePalette } from '../own-values'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: orangePalette },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:10,2 F1:LWin+E F2:@223 F3:LWin+Tab F4:@192 F5:@221 F6:LWin+LSh+S F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Grave:10,2 Back:10,12 Del:13,5,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 U:PrSc I:ScLk O:Pause LBr:13,9 RBr:13,9,3
    Bksl:13,1 J:Home K:Ins L:End Enter:10,8 Z:8,0,4 X:8,0,4,1 C:8,0,4,2 Slash:13,8,3 RSh:13,8 Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:@2A0 F5:F5 F6:F6 LWin:_',
} satisfies KeyboardModel
