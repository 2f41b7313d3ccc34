/*
 * Lays out a full-size board in six rows of up to twenty columns, with the number pad in columns
 * 16 to 19.
 */
import type { KeyboardModel } from '../model'

/**
 * The underscore before Up holds it in column 14, above Down; mac lists just F3 to F6 and LWin,
 * whose values differ from fn.
 */
export default {
  family: 'Kv6609KeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause @E9 @EA @E2 @183
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home NumLk NDiv NMul NSub
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End N7 N8 N9 NAdd
    Caps A S D F G H J K L Semi Quote _ Enter PgUp PgDn N4 N5 N6
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up _ N1 N2 N3
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right N0 NDot NEnt
  `,
  fn: `
    Esc:10,2 F1:@70 F2:@6F F3:LWin+Tab F4:LWin+E F5:@18A F6:@223 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@E9 F12:@EA 1:14,0
    2:14,0,1 3:14,0,2 4:14,0,5 Back:10,12 Ins:13,1 Home:13,5,1 PgUp:10,12 Up:13,2,1 LWin:10,3 Space:10,8 Left:13,3,1
    Down:13,2,2 Right:13,3,2
  `,
  mac: 'F3:@29F F4:@2A0 F5:13,2,2 F6:13,2,1 LWin:_',
} satisfies KeyboardModel
