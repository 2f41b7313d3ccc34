/*
 * Defines a board with Yen, Ro and the conversion keys, plus three coded keys in column 15.
 */
import type { KeyboardModel } from '../model'

/**
 * Ro occupies c12r4, which pushes RSh to c13 and Up to c14, so Up is one column past Down at
 * c13r5. NConv likewise leaves Space at c7r5.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 _ _ @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Del @E9
    Tab Q W E R T Y U I O P LBr RBr Yen PgUp @E2
    Caps A S D F G H J K L Semi Quote Hash Enter PgDn
    LSh _ Z X C V B N M Comma Dot Slash Ro RSh Up
    LCtl LWin LAlt NConv _ _ _ Space _ Conv Kana Fn Left Down Right
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:@192 F4:@223 F5:@183 F6:@B6 F7:@B5 F8:@CD F9:@B7 F10:@E2 F11:@EA F12:@E9 Back:10,8
    Del:10,12 Q:14,0 W:14,0,1 E:14,0,2 R:14,0,5 PgUp:13,1 A:10,5 S:10,5,1 PgDn:13,5,1 Z:13,5 Up:13,2,1 LWin:10,3
    Left:13,3,1 Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:LCtl+Up F4:18,0,226,44 F5:LCtl+Down F6:LWin+Space F7:@B6 F9:@B5 LWin:_',
} satisfies KeyboardModel
