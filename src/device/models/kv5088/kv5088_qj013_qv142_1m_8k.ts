/*
 * Describes a whole keyboard that variants can build on: its keys by place, its Fn layer, and the
 * few entries that differ on a Mac.
 */
import type { KeyboardModel } from '../model'

/**
 * Places count from zero, so Hash is c12r3. An underscore holds an empty place; without it, later
 * keys in that row would shift left.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc Ins
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home
    Tab Q W E R T Y U I O P LBr RBr Bksl Del
    Caps A S D F G H J K L Semi Quote Hash Enter End
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgUp
    LCtl LWin LAlt _ _ _ Space _ RAlt Fn RCtl Left Down Right PgDn
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:13,2,2 F6:13,2,1 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Ins:13,1 Home:13,5,1 Z:10,5 X:10,5,1 C:8,0,4 V:8,0,4,1 B:8,0,4,2 N:8,0,4,3 M:13,6,255 Up:13,2,1 PgUp:10,12
    LCtl:13,6,128 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 LWin:LAlt',
} satisfies KeyboardModel
