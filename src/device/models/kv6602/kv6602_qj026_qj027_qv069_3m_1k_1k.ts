import type { KeyboardModel } from '../model'
import { coralPalette } from '../own-values'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8, COMMONCOLOR: coralPalette },
  rows: `
    Grave F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ _ _ _ @EA
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del _ _ _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp _ _ _ @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgDn _ _ _ 25,2
    LSh _ Z X C V B N M Comma Dot Slash RSh Up _ _ _ _ 25,2,1
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right _ _ _ 25,2,2
  `,
  fn: `
    1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,9 Del:13,5,1 Q:14,0 W:14,0,1
    E:14,0,2 R:14,0,5 P:PrSc LBr:ScLk RBr:Pause Bksl:13,1 PgUp:13,9 L:Ins Semi:Home Quote:End Enter:10,8 PgDn:13,9,3
    Z:8,0,4 X:8,0,4,1 C:8,0,4,2 Comma:25,2,1 Dot:25,2,2 Slash:13,8,3 RSh:13,8 Up:13,2,1 LWin:10,3 Space:10,2
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '1:@70 2:@6F 3:@29F 4:@2A0 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 LWin:_',
} satisfies KeyboardModel
