/*
 * Standalone ISO table without a mac string; its Fn layer covers the F keys, the arrows and a few
 * keys between.
 */
import type { KeyboardModel } from '../model'

/**
 * Column 13 reads Back, Bksl, Enter, Up, Down from the top, so c13r1 means Bksl here, where many
 * sibling tables have Back.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Back Ins @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Bksl Del @E9
    Tab Q W E R T Y U I O P LBr RBr Enter PgUp @E2
    Caps A S D F G H J K L Semi Quote Hash Up PgDn 13,8
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Down Right
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left
  `,
  fn: `
    F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A Back:10,12 Bksl:13,1
    Del:13,8,3 Enter:13,5,1 PgUp:13,8,5 A:10,5,1 S:10,5 Up:13,2,1 PgDn:13,8,6 Down:13,2,2 Right:13,3,2 LWin:10,3
    Left:13,3,1
  `,
} satisfies KeyboardModel
