/*
 * Standalone layout whose Fn layer sits mainly on digits, letters and punctuation. The mac string
 * gives all twelve F keys an action, while fn names just F12 among them.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @E9 13,2,2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins @EA 13,2,1
    Tab Q W E R T Y U I O P LBr RBr Bksl Del @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F12:18,1,227,7 1:8,0,4,1 2:8,0,4,2 3:8,0,4,3 4:8,0,4,4 5:8,0,4,5 6:8,0,4 7:14,0,5 8:14,0 9:14,0,1
    0:14,0,2 Minus:10,8 Equal:10,13 Ins:Pause Tab:10,5,3 P:PrSc LBr:@70 RBr:@6F Del:ScLk Caps:10,24 L:13,3,1
    Semi:13,3,2 Quote:10,12 PgUp:Home Z:13,8 X:13,8,3 N:13,8,1,1 M:13,8,1,2 Comma:13,8,2,2 Dot:13,8,2,1 Up:13,2,1
    PgDn:End LWin:10,3 RCtl:Menu Left:13,1,2 Down:13,2,2 Right:13,1,1
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:18,0,227,44 F5:0,0,1 F6:0,0,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9',
} satisfies KeyboardModel
