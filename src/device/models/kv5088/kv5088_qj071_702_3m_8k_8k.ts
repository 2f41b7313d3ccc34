/*
 * Defines a full layout with six extra keys in column 16 and one in column 17. Base cells may hold
 * numeric codes: 10,24,0,1 to 10,24,0,3 run down rows 3 to 5.
 */
import type { KeyboardModel } from '../model'

/**
 * The blanks on both sides of Up keep it above Down and leave 10,24,0,2 in column 16. On mac, F1
 * to F6 replace their Fn entries.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause @EA 19,0
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp PgDn 10,24,0,1
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up _ 10,24,0,2
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right 10,24,0,3
  `,
  fn: `
    F1:@194 F2:@223 F3:@18A F4:@192 F5:@183 F6:@B7 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9 PrSc:13,6,128
    ScLk:13,1 Pause:13,5,1 1:13,6 2:13,6,1 3:13,6,2 Minus:13,8,1,2 Equal:13,8,1,1 Ins:13,8,3 Home:13,8 Q:14,0 W:14,0,1
    E:14,0,2 R:14,0,6 P:14,0,5 A:10,5 S:10,5,1 Enter:10,8 PgUp:Pause Up:13,2,1 LWin:10,3 Space:10,2 Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
  mac: 'F1:@70 F2:@6F F3:LCtl+Up F4:LWin+Space F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
