import type { KeyboardModel } from '../model'

export default {
  family: 'CommonKbYc500',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins
    Tab Q W E R T Y U I O P LBr RBr _ PgUp
    Caps A S D F G H J K L Semi Quote Hash Enter Del
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn @EA
    LCtl _ LWin LAlt _ 19,3 Space _ RAlt Fn Menu RCtl Left Down Right @E9
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    PrSc:LCtl+Space+_ Back:10,8 Ins:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Y:Pause U:Home O:End PgUp:10,12 A:10,5
    Del:13,5,1 Z:8,0,4 X:8,0,4,1 C:8,0,4,2 M:10,5,1 Up:13,2,1 LCtl:19,3,1 LWin:10,3 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
