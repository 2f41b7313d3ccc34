/*
 * Describes a whole keyboard that other variants name as their base, adding Mac lists of their
 * own.
 */
import type { KeyboardModel } from '../model'

/**
 * Underscores at c13r4 and c1r5 keep places that variants fill with RSh and LWin; removing one
 * would shift the later keys.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PrSc Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up
    LCtl _ LWin LAlt _ _ Space _ _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@194 F5:@221 F6:LWin+LSh+S F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Del:13,8 Back:13,1 Home:10,12 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,5,1 End:13,5 Enter:10,8 Up:13,2,1
    LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
