/*
 * Spells out a whole keyboard, with base keys in rows and per-key changes by name in fn and mac.
 */
import type { KeyboardModel } from '../model'

/**
 * The _ before Enter holds column 12, counting from 0, so Enter stays in column 13 below Bksl;
 * without it Enter and PgDn would shift left.
 */
export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Pause
    Tab Q W E R T Y U I O P LBr RBr Bksl PgUp
    Caps A S D F G H J K L Semi Quote _ Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash RSh Up End
    LCtl LWin LAlt _ _ _ Space _ RAlt Fn RCtl Left Down Right Del
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:Ins
    ScLk:Home 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 Back:10,9 Tab:10,24 Bksl:13,1 Enter:13,5,1 Up:13,2,1 LWin:10,3
    Space:10,25 RCtl:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:@2A0 F5:10,26 F6:LWin+Space LWin:_',
} satisfies KeyboardModel
