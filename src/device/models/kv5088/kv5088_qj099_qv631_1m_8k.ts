/*
 * Standalone layout with a numpad, under the WangBaResetKeyboardProtocol family. The mac pairs
 * swap the actions fn gives F8 and F9, and pair F5 and F6 with themselves.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'WangBaResetKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PrSc ScLk Ins _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home NumLk NDiv NMul NSub @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9 _ @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgDn N4 N5 N6 NAdd
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@192 F3:LWin+Tab F4:LWin+E F5:@18A F6:@183 F7:@B6 F8:@B5 F9:@CD F10:@E2 F11:@EA F12:@E9
    Del:13,1 Grave:10,5,3 Home:13,5,1 T:10,12 Z:13,8 X:13,8,3 C:13,8,1 V:13,8,2 Up:13,2,1 LWin:10,3 Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@2A0 F4:@29F F5:F5 F6:F6 F8:@CD F9:@B5 LWin:_',
} satisfies KeyboardModel
