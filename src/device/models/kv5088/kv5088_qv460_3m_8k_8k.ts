import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @EA 19,0
    LCtl+C Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @E9 Dpi
    LCtl+V Tab Q W E R T Y U I O P LBr RBr Bksl PgUp @E2
    LCtl+A Caps A S D F G H J K L Semi Quote _ Enter PgDn 10,24
    LCtl+X LSh _ Z X C V B N M Comma Dot Slash RSh Up _ 10,26
    LCtl+Z LCtl LWin LAlt _ _ Space Space _ RAlt Fn _ _ Left Down Right 10,25
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,12 Del:ScLk Q:14,0
    W:14,0,1 E:14,0,2 P:14,0,5 LBr:PrSc RBr:Ins Bksl:13,1 PgUp:Pause A:10,5 S:10,5,1 Quote:Home Enter:10,8 PgDn:End
    Comma:13,5,1 Dot:13,8 Up:13,2,1 LCtl:10,13 LWin:10,3 Space:10,2 Space#2:10,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'LWin:_',
} satisfies KeyboardModel
