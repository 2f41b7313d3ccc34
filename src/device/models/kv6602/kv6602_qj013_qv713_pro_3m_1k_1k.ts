import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Grave F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @E2 _ _ @EA
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @EA _ _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E9 _ _ @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:Grave 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,8 Q:14,0,5 W:10,10 E:14,0
    R:14,0,1 T:14,0,2 O:10,5 P:10,5,1 Bksl:13,1 Del:13,5,1 Enter:10,9 PgUp:Home Z:@B6 X:@CD C:@B5 V:@E9 B:@EA N:@E2
    Up:13,2,1 PgDn:End LCtl:10,24 LWin:10,3 Space:10,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'LWin:_',
} satisfies KeyboardModel
