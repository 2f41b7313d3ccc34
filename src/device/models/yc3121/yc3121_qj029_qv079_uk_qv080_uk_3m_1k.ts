/*
 * Describes a compact British keyboard that reaches the keys it has no room for through Fn, such
 * as PrSc on Semi, Pause on Quote and Menu on Slash.
 */
import type { KeyboardModel } from '../model'

/**
 * LWin and LAlt stand at columns 1 and 2 here, with three underscores before Space at column 6.
 * Many sibling layouts have them at 2 and 3, so a bottom row copied from one of those would
 * misplace both.
 */
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 @E2 @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Home
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:LWin+M F6:@EA F7:@E9 F8:@E2 F9:@CD F10:@B7 F11:@B6 F12:@B5
    Back:19,0 Del:10,12 Tab:14,0,6 Q:14,0,5 E:14,0 R:14,0,1 T:14,0,2 U:13,6 I:13,6,1 O:13,6,2 P:13,6,3 LBr:Ins RBr:End
    Bksl:13,6,128 Home:13,1 Caps:19,2 Semi:PrSc Quote:Pause PgUp:13,5,1 Dot:ScLk Slash:Menu Up:13,2,1 PgDn:13,5
    LWin:10,3 RAlt:10,8 RCtl:10,5,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
