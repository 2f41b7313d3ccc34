import type { KeyboardModel } from '../model'

// Assumed: the places of the keys in the matrix, which are those of like keyboards.
export default {
  family: 'Kv6602KeyboardProtocol',
  own: { lightSync: false },
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del @E9
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back @EA
    Tab Q W E R T Y U I O P LBr RBr @E2
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp
    LSh IsoBksl Z X C V B N M Comma Dot Slash RSh Up PgDn
    LCtl LWin LAlt _ _ _ Space _ _ _ RAlt Fn Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@183 F2:@EA F3:@E9 F4:@E2 F5:@B7 F6:@B6 F7:@CD F8:@B5 F9:@223 F10:@18A F11:10,7 F12:@192 4:14,0,5
    Back:10,9 Tab:13,5,1 U:14,0,6 L:19,2 Enter:13,1 Up:13,2,1 LWin:10,3 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:_ F2:@70 F3:@6F F4:LCtl+Up F5:18,0,227,44 F6:_ F7:_ F8:@B6 F9:@CD F10:@B5 F11:@E2 F12:@EA Del:@E9 LWin:_',
} satisfies KeyboardModel
