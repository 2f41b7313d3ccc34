/*
 * Describes a compact keyboard that puts many numbered actions under Fn, on letters and
 * punctuation as well as on the function row.
 */
import type { KeyboardModel } from '../model'

/**
 * The underscore after Esc puts F1 at column 2 and Del at column 14, in line with Home, PgUp,
 * PgDn, End and Right below. Without it, the whole function row would move one column left.
 */
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@194 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:Ins
    1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:10,9 Home:13,5,1 P:10,7 LBr:13,8,6 RBr:13,8,5 PgUp:13,5 A:10,5
    S:10,5,1 Semi:13,8,7 Quote:13,8,8 Z:8,0,4 X:8,0,4,4 C:8,0,4,8 Up:13,2,1 End:13,1 LWin:10,3 Space:10,8 RAlt:13,8,3
    RCtl:13,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
