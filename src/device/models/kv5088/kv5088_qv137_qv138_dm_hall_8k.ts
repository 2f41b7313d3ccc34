/*
 * Standalone table whose rows mix keys from different keyboard rows; fn and mac refer to keys by
 * name, so they do not depend on this order.
 */
import type { KeyboardModel } from '../model'

/**
 * The first row runs Esc, F1, 2, 3, 4, T, so c5r0 is T here, where many tables have F5. Three '_'
 * in each of the first four rows bring 9, O, L and Comma to column 11.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 2 3 4 T H J _ _ _ 9 0 Minus Equal Back Left Pause
    Grave 1 W E R G B N _ _ _ O P LBr RBr Bksl ScLk PgUp
    Tab Q S D F V Space F8 _ _ _ L Semi Quote _ Enter Home PgDn
    Caps A Z X C F6 F7 8 _ _ _ Comma Dot Slash RSh PrSc End Right
    LSh _ LWin LAlt F5 6 7 I _ _ M RAlt Fn Menu RCtl Ins Up
    LCtl F2 F3 F4 5 Y U K _ _ F9 F10 F11 F12 18,0 Del Down
  `,
  fn: `
    Esc:10,2 F1:@70 Left:13,5,0,2 PgUp:13,3,2 F8:@18A Home:13,1 PgDn:13,3,1 F6:@B5 F7:LWin+E End:13,5,1 Right:13,5,0,1
    LWin:10,3 F5:@CD M:10,5 Up:13,2,1 F2:@6F F3:LWin+Tab F4:@B6 F9:@223 F10:@E2 F11:@EA F12:@E9 Del:10,12 Down:13,2,2
  `,
  mac: 'F8:13,2,2 F7:@2A0 LWin:_ F3:LCtl+Up F9:13,2,1',
} satisfies KeyboardModel
