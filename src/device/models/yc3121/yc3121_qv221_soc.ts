/*
 * Describes a full-size keyboard with RWin and a number pad, and four action keys above the pad.
 */
import type { KeyboardModel } from '../model'

/**
 * Enter, both Shifts, NEnt, LCtl and both Alts are mapped to themselves in fn, so their Fn entry
 * is the plain key. The underscore after Right keeps N0 at column 18, under N2, and NDot at 19,
 * under N3.
 */
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause @E2 @EA @E9 @192
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter _ _ _ N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh _ _ Up _ N1 N2 N3 NEnt
    LCtl _ LWin LAlt _ _ Space _ _ _ RAlt RWin Fn RCtl Left Down Right _ N0 NDot
  `,
  fn: `
    F5:@E2 F6:@EA F7:@E9 F8:@192 F9:@CD F10:@B7 F11:@B6 F12:@B5 PrSc:13,1 ScLk:13,5,1 Pause:10,12 1:14,0 2:14,0,1
    3:14,0,2 4:14,0,3 5:14,0,5 7:13,9 8:13,9,1 9:10,5 0:10,5,1 Minus:13,8 Equal:13,8,3 Back:10,8 Del:10,2 Enter:Enter
    LSh:LSh RSh:RSh Up:13,2,1 NEnt:NEnt LCtl:LCtl LWin:10,3 LAlt:LAlt RAlt:RAlt RWin:10,24 RCtl:Menu Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
