/*
 * Standalone layout with a navigation block of three columns. The mac pairs differ from fn on six
 * keys, such as M, which goes from 10,5,3 to 10,5.
 */
import type { KeyboardModel } from '../model'

/**
 * Two '_' after RSh put Up in column 15, right above Down and in the same column as ScLk, Home and
 * End.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 18,0 PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh _ _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:@B6 F5:@CD F6:@B5 F7:LWin+E F8:@18A F9:@223 F10:@E2 F11:@EA F12:@E9
    Home:13,1 PgUp:13,3,2 Del:10,12 End:13,5,1 PgDn:13,3,1 M:10,5,3 Up:13,2,1 LWin:10,3 Left:13,5,0,2 Down:13,2,2
    Right:13,5,0,1
  `,
  mac: 'F3:LCtl+Up F7:@2A0 F8:13,2,2 F9:13,2,1 M:10,5 LWin:_',
} satisfies KeyboardModel
