/*
 * Defines a board with a navigation block and three coded keys set apart in column 18.
 */
import type { KeyboardModel } from '../model'

/**
 * Blanks keep the arrows aligned: one after RSh puts Up at c14r4, above Down at c14r5, and one
 * after Enter puts PgUp at c15r3.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home _ _ @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End _ _ @E2
    Caps A S D F G H J K L Semi Quote _ Enter _ PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@221 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:10,13 PrSc:10,9
    1:13,6,5 2:13,6,6 3:13,6,7 9:13,6 0:13,6,1 Ins:13,1 Home:13,6,128 W:10,10 Del:13,5,1 Caps:13,5,1,2 Up:13,2,1
    LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '5:F5 LWin:_',
} satisfies KeyboardModel
