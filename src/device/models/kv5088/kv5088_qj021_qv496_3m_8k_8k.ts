/*
 * Describes a whole keyboard in the precision family, with its own seven colours and side light
 * colours.
 */
import type { KeyboardModel } from '../model'
import { steadyColours } from '../own-values'

export default {
  family: 'PrecisionMagneticKeyboardProtocol',
  own: {
    DAZZLE: 7,
    NORMAL: 8,
    COMMONCOLOR: [0xff0000, 0xffff00, 0x00ff00, 0x0000ff, 0x00ffee, 0x7700ff, 0xffffff],
    sideLightColours: steadyColours,
  },
  rows: `
    _ _ _ _ _ _ _ _ _ _ _ _ _ _ _ @E9
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,8 Del:13,8 A:10,5
    S:10,5,1 PgUp:13,1 Z:14,0 X:14,0,1 C:14,0,2 V:14,0,5 RSh:10,24,1 Up:13,2,1 PgDn:13,5,1 LWin:10,3 Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
