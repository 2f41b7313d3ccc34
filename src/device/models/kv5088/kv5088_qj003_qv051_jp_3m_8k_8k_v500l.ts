import type { KeyboardModel } from '../model'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 Del _ _ @EA 13,2,2
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Yen Back Home @E9 13,2,1
    Tab Q W E R T Y U I O P LBr RBr _ _ End @E2 13,1
    Caps A S D F G H J K L Semi Quote Hash _ Enter PgUp
    LSh _ Z X C V B N M Comma Dot Slash Ro RSh Up PgDn
    LCtl LWin LAlt NConv _ _ Space _ _ Conv Kana Fn RCtl Left Down Right
  `,
  fn: `
    F1:@194 F2:@223 F3:@192 F4:@183 F5:@B6 F6:@B5 F7:@CD F8:@B7 F9:@E2 F10:@EA F11:@E9 F12:@18A 1:14,0 2:14,0,1
    3:14,0,2 4:14,0,5 Back:10,8 Home:19,0 End:10,27 Caps:13,9 A:13,9,3 Enter:13,5,1 X:10,12 Up:13,2,1 LWin:10,3
    Space:10,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:@29F F4:@2A0 F5:F5 F6:F6 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 LWin:_',
} satisfies KeyboardModel
