import type { KeyboardModel } from '../model'

/**
 * In fn, 13,1:19,3 names the key whose base action is 13,1, at slot 17 × 6 = 102.
 */
export default {
  family: 'Pan1086KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del @E9 @EA 13,1
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NEnt
    LCtl LWin LAlt _ _ _ Space 19,1 19,1,1 RAlt Fn RCtl Left Down Right N0 NDot
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Del:10,9
    13,1:19,3 1:14,0 2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Back:10,8 LBr:PgUp RBr:PgDn Enter:13,1 RSh:13,5,1 Up:13,2,1
    LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F2:LCtl+Up F3:@2A0 F4:13,2,2 F5:13,2,1 F6:@B6 F7:@CD F8:@B5 F9:@E2 F10:@EA F11:@E9 LWin:_',
} satisfies KeyboardModel
