/*
 * Standalone layout with a right-hand column that runs from Home down to Right, plus its own Fn
 * layer.
 */
import type { KeyboardModel } from '../model'

/**
 * The single '_' before Del, End and PgUp keeps them in column 15 under Home, and those after RSh
 * and RCtl set Up in column 14 above Down.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Ins Home
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ Del
    Tab Q W E R T Y U I O P LBr RBr Bksl _ End
    Caps A S D F G H J K L Semi Quote _ Enter _ PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl _ Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Home:13,1
    Del:10,12 End:13,5,1 A:10,5 S:10,5,1 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
} satisfies KeyboardModel
