import type { KeyboardModel } from '../model'

/**
 * The two gaps before Up put it in column 15, the same as Down.
 */
export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 F13 PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash RSh _ _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@18A F3:@223 F4:@221 F5:@227 F6:@183 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
    F13:LAlt+PrSc Back:10,8 Home:13,5,1 PgUp:13,8 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 PgDn:13,8,3 A:10,5
    S:10,5,1 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F5:18,0,227,44 F6:RWin+LSh+4 F13:_ LWin:_',
} satisfies KeyboardModel
