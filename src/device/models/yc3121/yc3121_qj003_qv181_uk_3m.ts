/*
 * Describes a keyboard with an RWin key and British keys; yc3121_qj003_qv181_soc exports this same
 * object, so an edit here changes both.
 */
import type { KeyboardModel } from '../model'

/**
 * Rows give matrix places, not a picture: Up is at column 15 of row 4, yet Down is at column 14 of
 * row 5. Keep the underscores when editing, or the keys after them shift left.
 */
export default {
  family: 'CommonKbYc500',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp Pause
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh _ PgDn Up
    LCtl _ LWin LAlt _ _ Space _ _ RAlt RWin Fn RCtl Left Down Right
  `,
  fn: `
    F5:@E2 F6:@EA F7:@E9 F8:@192 F9:@CD F10:@B7 F11:@B6 F12:@B5 PrSc:13,1 ScLk:13,5,1 1:14,0 2:14,0,1 3:14,0,2
    4:14,0,3 9:10,5 0:10,5,1 Back:10,8 Del:10,2 Pause:10,12 Up:13,2,1 LWin:10,3 RWin:10,3,1 RCtl:Menu Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
  mac: '',
} satisfies KeyboardModel
