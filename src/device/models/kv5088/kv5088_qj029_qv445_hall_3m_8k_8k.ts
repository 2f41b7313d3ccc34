/*
 * Spells out a whole layout by itself, with no base to inherit from. The rows grid gives each key
 * its cell, and fn and mac then refer to those keys by name.
 */
import type { KeyboardModel } from '../model'

/**
 * An underscore holds an empty cell so that later keys keep their column: three of them put Space
 * at column 6. Number pad keys are scattered, N3 standing in row 0 and N1 in row 4.
 */
export default {
  family: 'MagneticKeyboardProtocol',
  rows: `
    Esc F1 F2 F3 F4 F5 F6 F7 F8 F9 F10 F11 F12 PrSc ScLk Pause NDiv NAdd N3 @EA
    Grave 1 2 3 4 5 6 7 8 9 0 Minus Equal Back Ins Home NMul N4 N0 @E9
    Tab Q W E R T Y U I O P LBr RBr Bksl Del End NSub N5 NDot @E2
    Caps A S D F G H J K L Semi Quote _ Enter PgUp PgDn N7 N6 NEnt 10,14
    LSh _ Z X C V B N M Comma Dot Slash RSh _ Up NumLk N8 N1 13,1 10,25
    LCtl LWin LAlt _ _ _ Space _ _ RAlt Fn Menu RCtl Left Down Right N9 N2 13,8
  `,
  fn: `
    Esc:10,2 F1:LWin+D F2:10,24,226,43 F3:@221 F4:@192 F5:@194 F6:@18A F7:@223 F8:@183 F9:@B7 F10:@B6 F11:@CD F12:@B5
    ScLk:10,12 Pause:13,5 Minus:13,3,1 Equal:13,3,2 Q:14,0 W:14,0,1 E:14,0,2 P:14,0,5 Z:0,0,1 X:0,0,1 Up:13,2,1
    LCtl:0,0,1 LWin:10,3 RAlt:10,8 RCtl:0,0,1 Left:13,5,1,1 Down:13,2,2 Right:13,5,1
  `,
  mac: `
    F1:@6F F2:@70 F3:LCtl+Up+_ F4:18,0,227,44 F5:LAlt+LWin+Space F6:0,0,3 F7:@B6 F8:@CD F9:@B5 F10:@E2 F11:@EA F12:@E9
  `,
} satisfies KeyboardModel
