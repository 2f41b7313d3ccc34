/*
 * Describes a keyboard with arrow keys and no number pad.
 */
import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh _ _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt RWin Fn RCtl Left Down Right
  `,
  fn: `
    F5:@E2 F6:@EA F7:@E9 F8:@192 F9:@CD F10:@B7 F11:@B6 F12:@B5 PrSc:13,1 ScLk:13,5,1 Pause:10,9 1:14,0 2:14,0,1
    3:14,0,2 4:14,0,3 5:14,0,5 6:14,0,6 9:10,5 0:10,5,1 Minus:13,8 Equal:13,8,3 Back:10,8 Del:10,2 Dot:@E9 Up:13,2,1
    LWin:10,3 RWin:10,3,1 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@6F F2:@70 F3:@29F F4:@2A0 F5:_ F6:_ F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_ RWin:_',
} satisfies KeyboardModel
