/*
 * Describes a keyboard with a number pad packed against the main keys, so Ins, PrSc, ScLk and
 * Pause are reached through Fn on O, P, LBr and RBr.
 */
import type { KeyboardModel } from '../model'

/**
 * The pad is not aligned by column throughout: N1 is at column 14 of row 4, but N0 is at column 15
 * of row 5, since Right takes column 14 there.
 */
export default {
  family: 'CommonKbYc500',
  own: { MAXSPEED: 4, sideLightDazzles: true },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del Home End PgUp PgDn
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NEnt
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    F5:@E2 F6:@EA F7:@E9 F8:@192 F9:@CD F10:@B7 F11:@B6 F12:@B5 Del:10,2 Home:13,1 End:13,5,1 PgUp:10,9 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,3 9:10,5 0:10,5,1 Minus:13,8 Equal:13,8,3 Back:10,8 O:Ins P:PrSc LBr:ScLk RBr:Pause
    Up:13,2,1 LWin:10,3 RCtl:Menu Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
