/*
 * Defines a full layout for the ColourCodeKeyboardProtocol family, with its own DAZZLE and NORMAL
 * values. Down column 14, Home, End, PgUp and PgDn give 13,1,4 to 13,1,7 on Fn.
 */
import type { KeyboardModel } from '../model'

/**
 * fn reaches c1r5 by position because that cell is blank in rows; LWin itself is at c2r5. The mac
 * layer is an empty string, so it lists no entries.
 */
export default {
  family: 'ColourCodeKeyboardProtocol',
  own: { DAZZLE: 7, NORMAL: 8 },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Home
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back End
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up
    LCtl _ LWin LAlt _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    F1:@70 F2:@6F F3:LCtl+Up+_ F5:F5 F6:F6 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Home:13,1,4 Grave:10,2
    Minus:13,3,1 Equal:13,3,2 Back:Del End:13,1,5 W:10,10 E:14,0 R:14,0,1 T:14,0,2 Y:14,0,5 U:14,0,6 I:10,24 O:13,8
    P:13,8,3 LBr:13,8,5 RBr:13,8,6 Bksl:13,5,1 PgUp:13,1,6 L:10,12 PgDn:13,1,7 C:@192 M:@E2 Comma:@EA Dot:@E9
    Up:13,2,1 c1r5:10,3 Space:10,8 RAlt:10,11 Left:13,5,0,2 Down:13,2,2 Right:13,5,0,1
  `,
  mac: '',
} satisfies KeyboardModel
