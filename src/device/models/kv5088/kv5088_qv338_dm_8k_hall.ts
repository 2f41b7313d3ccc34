import type { KeyboardModel } from '../model'
import { hallColourways } from '../own-values'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { colourways: hallColourways },
  rows: `
    Esc Q Z LAlt T B _ _ _ _ _ J 9 P Quote RSh Down
    Tab A LWin 4 G Space _ _ _ _ _ N O Semi Slash Left Ins 13,1
    Caps _ 3 R V _ _ _ _ _ _ 8 L Dot Fn Back Del
    LSh 2 E F 6 _ _ _ _ _ _ I Comma RAlt Equal Bksl PgUp
    LCtl W D C Y _ _ _ _ _ 7 K _ Minus RBr Enter PgDn
    1 S X 5 H _ _ _ _ _ U M 0 LBr _ Up Right
  `,
  fn: `
    Esc:Grave 9:F9 P:13,8,3 Down:13,2,2 Tab:8,0,3 LWin:10,3 4:F4 Space:10,2 Left:13,3,1 Ins:13,8 3:F3 8:F8 Back:10,12
    2:F2 6:F6 Equal:F12 Bksl:13,1 PgUp:13,8,1,1 LCtl:10,5,3 7:F7 Minus:F11 RBr:13,8,2,2 Enter:13,5,1 PgDn:13,8,1,2
    1:F1 5:F5 0:F10 LBr:13,8,2,1 Up:13,2,1 Right:13,3,2
  `,
} satisfies KeyboardModel
