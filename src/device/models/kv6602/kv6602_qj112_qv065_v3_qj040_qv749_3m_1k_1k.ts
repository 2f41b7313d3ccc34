import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del 10,12 @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@18A F3:@223 F4:@221 F5:@227 F6:@183 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Back:10,8
    Home:13,5,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 U:PrSc I:ScLk O:Pause Bksl:13,1 A:10,5 S:10,5,1 J:Ins K:Home L:End
    Up:13,2,1 LWin:10,3 Space:10,12 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@2A0 F4:LWin+Space F5:10,27 F6:RWin+LSh+4 LWin:_',
} satisfies KeyboardModel
