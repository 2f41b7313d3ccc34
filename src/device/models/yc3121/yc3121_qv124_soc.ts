/*
 * Describes a keyboard with two numbered actions as keys of their own, and with its own MAXSPEED
 * and lightPause values.
 */
import type { KeyboardModel } from '../model'

/**
 * In 13,1:10,12 the left side is the key that rows places at column 15 of row 3, and the right
 * side is what it does with Fn. Bksl:13,1 style entries use the same number as an action.
 */
export default {
  family: 'CommonKbYc500',
  own: { MAXSPEED: 7, lightPause: 100 },
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc 10,32
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home
    Tab Q W E R T Y U I O P LBr RBr _ Del End
    Caps A S D F G H J K L Semi Quote Bksl Enter PgUp 13,1
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh _ PgDn Up
    LCtl _ LWin LAlt _ _ Space _ _ RAlt RWin Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@221 F5:@194 F6:2,2 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 1:13,6
    2:13,6,1 3:13,6,2 4:13,6,3 5:13,6,4 Home:ScLk W:10,10 I:14,0 O:14,0,1 P:14,0,2 Del:13,5,1 Enter:10,8 13,1:10,12
    Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
