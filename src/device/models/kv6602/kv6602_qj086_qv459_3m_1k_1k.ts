import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back _ Home PgUp
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End PgDn
    Caps A S D F G H J K L Semi Quote Hash Enter _ Ins
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up PrSc
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn RCtl Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 Back:10,8
    Home:13,1 Tab:10,5,3 Del:13,5,1 End:13,8 Ins:13,8,3 Z:14,0 X:14,0,1 C:14,0,2 V:14,0,5 B:14,0,6 Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@2A0 F4:@29F F5:0,0,3 F6:0,0,3 LWin:_',
} satisfies KeyboardModel
