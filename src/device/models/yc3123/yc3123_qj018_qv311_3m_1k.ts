import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del PrSc ScLk @B6 @CD @B5 @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Pause NumLk NDiv NMul @EA
    Tab Q W E R T Y U I O P LBr RBr Bksl Home PgUp N7 N8 N9 @E2
    Caps A S D F G H J K L Semi Quote _ Enter End PgDn N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh Up N1 N2 N3 NAdd NSub
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Back:10,9
    Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 Home:19,0 PgUp:19,1,1 A:10,5 S:10,5,1 Enter:13,5,1 End:19,1,3
    PgDn:19,1 Up:13,2,1 LWin:10,3 Space:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:@2A0 F5:0,0,1 F6:0,0,1 LWin:_',
} satisfies KeyboardModel
