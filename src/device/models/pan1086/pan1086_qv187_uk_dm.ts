/*
 * Describes a keyboard with the Hash and IsoBksl keys in full, and brings its own eight preset
 * colours, which expandModel adds to the model.
 */
import type { KeyboardModel } from '../model'
import { purplePalette } from '../own-values'

/**
 * c9r5 is written as a place because the grid has no key there: 9 × 6 + 5 = slot 59.
 */
export default {
  family: 'Pan1086KeyboardProtocol',
  own: { COMMONCOLOR: purplePalette },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Pause Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ Home
    Tab Q W E R T Y U I O P LBr RBr _ _ End
    Caps A S D F G H J K L Semi Quote Hash Enter _ PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash _ RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    PrSc:Ins Pause:ScLk 1:13,6 2:13,6,1 3:13,6,2 Home:13,6,128 Tab:13,1 A:10,5 S:10,5,1 Hash:10,9 Up:13,3,2 LWin:10,3
    c9r5:13,6,128 Left:13,5 Down:13,3,1 Right:13,5,1
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F:10,13',
} satisfies KeyboardModel
