import type { KeyboardModel } from '../model'
import { violetPalette } from '../own-values'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: violetPalette },
  rows: `
    Esc @E2 F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp @E9
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 @E2:@70 F1:@6F F2:LWin+D F3:10,24,226,43 F4:LWin+Dot F5:PrSc F6:LCtl+X F7:LCtl+C F8:LCtl+V F9:@B6 F10:@CD
    F11:@B5 Grave:13,6,128 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 8:13,6 9:13,6,1 0:13,6,2 Back:10,8 U:Ins I:PrSc O:ScLk
    P:Pause PgUp:13,1 PgDn:13,5,1 X:10,12 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2 c16r5:13,3,2
  `,
  mac: `
    @E2:_ F1:@70 F2:@6F F3:LCtl+Up F4:10,26,227,43 F5:LCtl+LWin+Space F6:RWin+LSh+3 F7:LWin+X F8:LWin+C F9:LWin+V
    F10:@B6 F11:@CD F12:@B5 Del:ScLk Home:13,1 W:10,10 U:_ I:_ O:_ P:_ PgUp:13,5,1 PgDn:PrSc X:10,9 LWin:_ c16r5:_
  `,
} satisfies KeyboardModel
