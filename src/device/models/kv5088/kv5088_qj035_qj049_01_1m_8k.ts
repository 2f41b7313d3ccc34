/*
 * Defines a compact full layout without arrow keys, which fn supplies on W, A, S and D. Other
 * models import it as their base.
 */
import type { KeyboardModel } from '../model'

/**
 * The leading blank in row 0 puts F1 at column 1, above the 1 key.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl
  `,
  fn: `
    Esc:10,2 1:@194 2:@18A 3:@221 4:@223 5:@192 6:@183 7:@B6 8:@CD 9:@B5 0:@E2 Minus:@EA Equal:@E9 Back:19,0
    Tab:10,5,3 W:Up LBr:13,1 RBr:13,5,1 Bksl:10,12 A:Left S:Down D:Right N:8,0,4 M:8,0,4,1 Comma:8,0,4,2 Dot:8,0,4,3
    LWin:10,3 RCtl:10,13
  `,
} satisfies KeyboardModel
