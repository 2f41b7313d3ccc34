import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr
    Caps A S D F G H J K L Semi Quote Hash Enter
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Menu Fn RCtl
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 LBr:13,1 RBr:13,5,1 A:10,5
    S:10,5,1 X:10,12 LWin:10,3 RAlt:13,3,1 Fn:13,3,2
  `,
  mac: 'LWin:_',
} satisfies KeyboardModel
