import type { KeyboardModel } from '../model'
import { hallColourways } from '../own-values'

export default {
  family: 'MagneticKeyboardProtocol',
  own: { colourways: hallColourways },
  rows: `
    Esc Q Z LAlt T B 8 L Dot RCtl Back
    Tab A LWin 4 G Space I Comma Menu Equal Bksl
    Caps _ 3 R V 7 K RAlt Minus RBr Enter
    LSh 2 E F 6 U M 0 LBr
    LCtl W D C Y J 9 P Quote RSh
    1 S X 5 H N O Semi Slash Fn
  `,
  fn: `
    Esc:Grave 8:F8 RCtl:Right Back:10,12 Tab:8,0,3 LWin:10,3 4:F4 Space:10,2 Menu:Down Equal:F12 Bksl:13,1 3:F3 7:F7
    RAlt:Left Minus:F11 RBr:13,3,2 Enter:13,5,1 2:F2 6:F6 0:F10 LBr:13,3,1 LCtl:10,5 9:F9 Quote:13,2,1 1:F1 5:F5
    Semi:13,2,2 Slash:Up
  `,
} satisfies KeyboardModel
