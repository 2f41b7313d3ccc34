/*
 * Describes a compact keyboard whose column of extra keys, Del to PgDn, closes the upper rows at
 * the right.
 */
import type { KeyboardModel } from '../model'

/**
 * An entry in mac takes the place of the one in fn for the same key: F3 changes from LWin+Tab to
 * LCtl+Up+_, and LWin:_ drops the 10,3 set above.
 */
export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+D F5:@183 F6:@B6 F7:@CD F8:@B5 F9:@E2 F10:@EA F11:@E9 F12:LWin+Space
    Del:10,9 Equal:10,8 Back:13,5,1 Ins:13,1 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 PgUp:Home PgDn:End Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up+_ F4:18,0,227,16 F12:LCtl+Space+_ LWin:_',
} satisfies KeyboardModel
