import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc _ F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote _ Enter
    LSh _ Z X C V B N M Comma Dot Slash _ RSh _ Up
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Menu RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@223 F5:@183 F6:@B6 F7:@B5 F8:@CD F9:@B7 F10:@E2 F11:@EA F12:@E9 Back:10,12
    Home:13,8,3 Tab:13,5,1,2 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 Bksl:13,1 Del:13,5,1 End:13,8 Up:13,2,1 LWin:10,3
    RAlt:10,8 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'c1r0:14,0 F3:LCtl+Up F4:LAlt+Space F5:LCtl+Down+_ F6:LWin+Space F7:@B6 F9:@B5 LWin:_',
} satisfies KeyboardModel
