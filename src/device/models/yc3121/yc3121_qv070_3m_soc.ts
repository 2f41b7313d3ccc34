/*
 * Describes a keyboard with a number pad, where some Fn actions are opened by chords such as
 * LWin+D and others by numbered actions.
 */
import type { KeyboardModel } from '../model'

/**
 * The entry c16r0:19,3 is set by position because rows has an underscore there: Esc is column 0,
 * F12 is 13, Del is 14, and the two empty places are 15 and 16.
 */
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ _ @E9 @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp N7 N8 N9
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn N4 N5 N6 NAdd
    LSh Hash Z X C V B N M Comma Dot Slash RSh Up _ N1 N2 N3
    LCtl _ LWin LAlt _ _ Space _ _ RAlt Fn RCtl Left Down Right _ N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+D F4:LWin+Tab F5:LWin+Dot F6:PrSc F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    c16r0:19,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,8 RBr:10,12 Bksl:13,1 Enter:13,5,1 Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
