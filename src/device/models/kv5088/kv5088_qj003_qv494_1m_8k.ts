/*
 * Defines a compact board with no function row, arrows or navigation keys. Fn+1 to Equal supply F1
 * to F12, and Fn+Esc supplies Grave, which has no key here.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Menu RCtl Fn
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,9 Tab:10,19 LBr:13,2,2
    RBr:13,2,1 Bksl:13,1 A:@E2 Semi:13,3,1 Quote:13,3,2 Enter:13,5,1 M:10,5,1 LWin:10,3 Space:10,2
  `,
  mac: 'LWin:_',
} satisfies KeyboardModel
