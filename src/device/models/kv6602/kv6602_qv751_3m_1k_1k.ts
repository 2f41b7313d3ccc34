import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 @E2
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E9
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Tab:13,5,1 U:13,3,2 I:10,2
    O:13,2,1 A:10,5 S:10,5,1 J:13,3,1 K:13,1 L:13,2,2 Z:14,0 X:14,0,1 C:14,0,2 V:14,0,5 LWin:10,3
  `,
  mac: 'LWin:_',
} satisfies KeyboardModel
