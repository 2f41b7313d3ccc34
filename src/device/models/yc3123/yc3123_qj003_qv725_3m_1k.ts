import type { KeyboardModel } from '../model'

export default {
  family: 'Yc3123KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote Hash Enter
    LSh IsoBksl Z X C V B N M Comma Dot Slash _ RSh _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 5:14,0,6 Minus:13,3,1 Equal:13,3,2 Back:10,8 Ins:13,1 Home:13,8 PgUp:13,8,2,1
    LBr:13,8,1,2 RBr:13,8,1,1 Del:10,12 End:13,8,3 PgDn:13,8,2,2 A:10,5 S:10,5,1 C:13,6,2 RSh:13,2,1 Up:13,2,1
    LWin:10,3 Space:10,4 c9r5:13,6,128 RCtl:13,2,2 Left:13,5,1,1 Down:13,2,2 Right:13,5,1,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up+_ F4:@194 F5:10,24 F6:LWin+LSh+4 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9',
} satisfies KeyboardModel
