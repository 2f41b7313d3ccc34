import type { KeyboardModel } from '../model'

// Assumed: a part of the Fn layer, which is that of a like keyboard.
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home
    Tab Q W E R T Y U I O P LBr RBr Yen Del End
    Caps A S D F G H J K L Semi Quote Hash Enter PgUp PgDn
    LSh _ Z X C V B N M Comma Dot Slash Ro RSh Up
    LCtl LWin LAlt NConv _ _ _ Space Conv Kana RAlt Fn RCtl Left Down Right
  `,
  fn: `
    F1:@70 F2:@6F F3:@192 F4:@223 F5:@183 F6:@B6 F7:@B5 F8:@CD F9:@B7 F10:@E2 F11:@EA F12:@E9 Back:10,8 Ins:19,2
    Home:19,0 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 End:10,27 Caps:13,9 A:13,9,3 Enter:13,5,1 X:10,12 Up:13,2,1 LWin:10,3
    Space:10,2 Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:18,0,226,44 F5:LCtl+Down F6:LWin+Space F7:@B6 F9:@B5 LWin:_',
} satisfies KeyboardModel
