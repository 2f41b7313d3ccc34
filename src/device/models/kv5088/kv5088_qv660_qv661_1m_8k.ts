import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Menu RCtl Fn
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:Del I:Ins P:PrSc LBr:13,2,2
    RBr:13,2,1 Bksl:13,5,1 A:10,5 S:10,5,1 L:10,12 Semi:13,3,1 Quote:13,3,2 Enter:13,1 Z:13,8 X:13,8,3 C:@192 M:@E2
    Comma:@EA Dot:@E9 Slash:13,5 LWin:10,3 Menu:10,11
  `,
  mac: '1:@70 2:@6F 3:LCtl+Up 4:18,0,227,44 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9',
} satisfies KeyboardModel
