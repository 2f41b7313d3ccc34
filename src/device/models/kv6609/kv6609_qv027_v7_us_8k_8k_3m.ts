import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del @CD @E9 19,1,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @EA 19,1
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@18A F10:@223 F11:@194 F12:@192 Del:19,2
    @CD:19,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:13,5,1 Home:13,8 Y:PrSc U:ScLk Bksl:13,1 H:Pause J:Ins
    Enter:10,12 Z:8,0,4 X:8,0,4,1 C:8,0,4,2 N:End Up:13,2,1 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:@2A0 F5:18,0,227,44 F6:LWin+LSh+S F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardModel
