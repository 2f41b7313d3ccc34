import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Grave 1 2 3 4 5 6 @E2 _ _ 0 Minus Equal Back
    Tab Q W E R T _ @EA _ _ P LBr RBr Bksl
    Caps A S D F G _ @E9 _ _ Semi Quote _ Enter
    LSh _ Z X C V B M _ _ Dot Slash RSh
    LCtl Fn LAlt _ _ Esc Space _ _ _ RAlt Fn Menu RCtl
  `,
  fn: '1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 @E2:@E2 @EA:@EA @E9:@E9 M:M',
} satisfies KeyboardModel
