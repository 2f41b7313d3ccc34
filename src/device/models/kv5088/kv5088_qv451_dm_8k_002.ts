import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,25 1:@70 2:@6F 3:LWin+Tab 4:LWin+D 5:@224 6:@221 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:10,24
    Tab:10,12 Q:13,1 W:10,10 A:13,5,1 X:10,5 C:10,5,1 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
