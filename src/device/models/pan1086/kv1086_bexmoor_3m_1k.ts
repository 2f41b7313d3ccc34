/*
 * Describes a twenty-column keyboard in full, with an Fn layer and a macOS layer laid over it. The
 * last key, NEnt, takes slot 19 × 6 + 5 = 119 of 128.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause @EA @E9 @E2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv @192
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn NMul NSub NAdd
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6 N7 N8 N9
    LSh _ Z X C V B N M Comma Dot Slash _ RSh _ Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@221 F5:@183 F6:@CD F7:@B6 F8:@B5 F9:F9 F10:F10 F11:F11 F12:F12 PrSc:10,9 1:13,6
    2:13,6,1 3:13,6,2 4:13,6,3 5:13,6,4 Back:10,8 Ins:13,1 Home:13,6,128 Tab:14,0,6 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5
    Del:13,5,1 RSh:10,2 Up:13,2,1 LWin:10,3 RAlt:RAlt Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up+_ F4:@2A0 F5:F5 F6:F6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardModel
