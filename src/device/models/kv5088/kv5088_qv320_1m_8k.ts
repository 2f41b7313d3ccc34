import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End
    LCtl LWin LAlt _ _ _ _ Space _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Equal:13,5,1 Del:13,1 Tab:10,9 PgUp:13,8 PgDn:Ins Up:13,2,1 End:Home LWin:10,3 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
