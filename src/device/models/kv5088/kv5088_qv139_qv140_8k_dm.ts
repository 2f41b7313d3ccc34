/*
 * Standalone table that mixes keys of different keyboard rows, such as Space between V and F7; fn
 * goes by key name and does not depend on the order.
 */
import type { KeyboardModel } from '../model'

/**
 * Four '_' after I, one more than in the rows above, put Fn in column 12, so c12r3 is Fn here and
 * not a free slot beside Enter.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc 1 W E R G B N _ _ _ O P LBr RBr Bksl PgUp
    Grave Q S D F V Space F7 _ _ _ L Semi Quote _ Enter PgDn
    Tab A Z X C F5 F6 8 _ _ _ Comma Dot Slash RSh Up
    Caps _ LWin LAlt F4 6 7 I _ _ _ _ Fn RCtl Left Down Right
    LSh F1 F2 F3 5 Y U K _ _ F8 F9 F10 F11 F12 Ins
    LCtl 2 3 4 T H J M _ _ 9 0 Minus Equal Back Del
  `,
  fn: `
    Esc:10,2 P:PrSc LBr:ScLk RBr:Pause F7:@B6 Semi:Ins Quote:End F5:@18A F6:@223 Up:13,2,1 LWin:10,3 F4:LWin+E
    Left:13,3,1 Down:13,2,2 Right:13,3,2 F1:@70 F2:@6F F3:LWin+Tab F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Back:13,1
    Del:13,5,1
  `,
} satisfies KeyboardModel
