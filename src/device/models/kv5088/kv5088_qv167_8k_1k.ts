/*
 * Standalone layout without an F row; Fn with the digits 1 to 9 carries actions that siblings put
 * on F1 to F9.
 */
import type { KeyboardModel } from '../model'

/**
 * The lone '_' fills row 0, so Esc stays in row 1 and Bksl at c13r2, as in tables with an F row.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back
    Tab Q W E R T Y U I O P LBr RBr Bksl
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl
  `,
  fn: `
    Esc:13,1,3 1:@70 2:@6F 3:LWin+Tab 4:LWin+D 5:@224 6:@221 7:@B6 8:@CD 9:@B5 Minus:@EA Equal:@E9 Back:10,24 Tab:10,9
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,8 D:13,3,1 F:13,3,2 G:13,5,1 X:10,5 C:10,5,1 B:10,8 Comma:13,2,2
    Dot:13,2,1 LWin:10,3
  `,
} satisfies KeyboardModel
