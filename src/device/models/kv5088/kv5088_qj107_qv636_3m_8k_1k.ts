/*
 * Standalone layout with Esc heading the digit row; Fn with 1 to 0, Minus and Equal gives F1 to
 * F12.
 */
import type { KeyboardModel } from '../model'

/**
 * The first '_' keeps F1 in column 1, above the digit 1. There is no filler after Quote or LSh, so
 * Enter is column 12 and Z column 1 here, not 13 and 2 as in many sibling tables.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @E9
    Esc 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl _ @E2
    Caps A S D F G H J K L Semi Quote Enter PgUp
    LSh Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 1:F1 2:F2 3:F3 4:F4 5:F5 6:F6 7:F7 8:F8 9:F9 0:F10 Minus:F11 Equal:F12 Back:10,12 Q:14,0 W:14,0,1
    E:14,0,2 R:14,0,5 T:14,0,6 Y:10,8 I:PrSc O:ScLk P:Pause Bksl:13,5 A:@CD S:@B6 D:@B5 K:Ins L:Home PgUp:13,1 Z:8,0,4
    X:8,0,4,1 C:8,0,4,2 V:8,0,4,3 Comma:Del Dot:End Up:13,2,1 PgDn:13,5,1 LWin:10,3 Left:13,3,1 Down:13,2,2
    Right:13,3,2
  `,
  mac: 'LWin:_',
} satisfies KeyboardModel
