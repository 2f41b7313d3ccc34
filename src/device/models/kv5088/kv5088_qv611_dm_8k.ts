import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End
    Caps A S D F G H J K L Semi Quote _ Enter _ PgUp
    LSh _ Z X C V B N M Comma Dot Slash _ RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt RWin Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LAlt+Tab F4:LWin+D F5:@224 F6:@221 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:10,24
    2:10,24,0,1 3:10,24,0,2 4:10,24,0,3 5:10,24,0,4 6:10,24,0,5 7:10,24,0,6 8:10,24,0,7 9:10,24,0,8 0:10,24,0,9
    Minus:10,25 Z:10,12 X:13,1 C:13,5,1 N:8,0,4 M:8,0,4,1 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
