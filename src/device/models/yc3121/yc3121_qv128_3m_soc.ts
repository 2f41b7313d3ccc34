import type { KeyboardModel } from '../model'

export default {
  family: 'CommonKbYc500',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 @E2 PrSc ScLk @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End
    Caps A S D F G H J K L Semi Quote Hash Enter Pause PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh _ Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+D F4:LWin+Tab F5:LWin+Dot F6:PrSc F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    @E2:19,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 RBr:10,12 Bksl:13,1 Enter:13,5,1 Z:13,8,1 X:13,8,2 C:13,8
    V:13,8,3 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
