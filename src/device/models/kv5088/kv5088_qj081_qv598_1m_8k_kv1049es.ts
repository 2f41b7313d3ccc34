/*
 * Standalone ISO key table, with Hash and IsoBksl named in the rows and its own Fn and mac pairs.
 */
import type { KeyboardModel } from '../model'

/**
 * Column 16 runs down all six rows: 0,0,130 to 0,0,133, then Ro, then 0,0,134. A '_' in column 15
 * keeps the last four of them there.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ Del @EA 0,0,130
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Home @E9 0,0,131
    Tab Q W E R T Y U I O P LBr RBr _ End _ 0,0,132
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp _ 0,0,133
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn _ Ro
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn RCtl Left Down Right _ 0,0,134
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    Home:13,5,1 End:13,1 A:10,5,1 S:10,5 PgUp:10,12 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
