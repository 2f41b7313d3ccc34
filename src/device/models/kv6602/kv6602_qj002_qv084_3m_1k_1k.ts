import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Grave F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ _ Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,8 Q:14,0 W:14,0,1 E:14,0,2
    R:14,0,5 U:PrSc I:ScLk O:Pause Bksl:13,1 J:Ins K:Home L:End Enter:13,5,1 Z:@B6 X:@CD C:@B5 V:@B7 B:@EA N:@E9 M:@E2
    Up:13,2,1 LWin:10,3 Space:10,9 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: `
    1:@70 2:@6F 3:@29F 4:@221 5:18,0,227,44 6:RWin+LSh+4 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Z:_ X:_ C:_ V:_
    B:_ N:_ M:_ LWin:_
  `,
} satisfies KeyboardModel
