import type { KeyboardModel } from '../model'

export default {
  family: 'WangBaResetKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Home _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Ins @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+D F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Home:13,1 W:10,5 Y:PrSc U:ScLk I:Pause O:End Ins:13,5,1 PgUp:10,12 M:10,5,1 Up:13,2,1 LWin:10,3 Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
